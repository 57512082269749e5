/*
 * Last stop after an error, with "Start Again" as the way out to `FirstScreen`. Arriving here
 * reports the error and clears the product before the customer can tap that button. An optional
 * `errorCode` from the route's params decides whether the "More Info" bar and its
 * `ErrorStatusModal` exist at all. This page owns the modal's visibility, and the modal asks to be
 * closed through `gotItHandler`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../core/navigation/useFocusEffect';
import { useNavigation } from '../../core/navigation/useNavigation';
import { useParams } from '../../core/navigation/useParams';
import { forgetProduct } from '../../core/session/forgetProduct';
import { analytics } from '../../platform/analytics';
import { AnnouncedText } from '../AnnouncedText';
import { Touchable } from '../buttons/Touchable';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../buttons/VynButton';
import { HandleBack } from '../HandleBack';
import { Icon } from '../icons/Icon';
import { ErrorIllustration } from '../illustrations/ErrorIllustration';
import { StatusStrip } from '../StatusStrip';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../theme/THEME';
import { useInsets } from '../useInsets';
import { VynText } from '../VynText';
import { ErrorStatusModal } from './ErrorStatusModal';

/**
 * Shared by the status strip and the page, so that both have the same background.
 */
const PAGE = '#F4F4F4';

/**
 * Error page from which the customer can only restart the app. The page also removes the card product from the session,
 * so that the app's start page determines it again.
 */
export default function ErrorScreen() {
  const navigation = useNavigation();
  // The page also works without params. A missing or empty code hides "More Info".
  const errorCode = useParams('ErrorScreen')?.errorCode;
  const [isModalOpen, setIsModalOpen] = useState(false);
  const { bottom } = useInsets();

  useFocusEffect(() => {
    // Without a code, the event is sent without parameters instead of with an undefined
    // `errorCode`.
    analytics.event('Page_Error', errorCode ? { errorCode } : undefined);
    forgetProduct();
  });

  // Only reachable from the "More Info" bar, which is rendered only if there is a code, so this
  // event has a non-empty `errorCode`.
  const openMoreInfo = () => {
    analytics.event('Action_MoreInfoError', { errorCode });
    setIsModalOpen(true);
  };

  // `onBack` returns true to mark the back press as handled, so that it doesn't reopen the page
  // that failed. The "More Info" bar grows by the bottom inset and pads by the same amount, which
  // keeps 56 points for its content: an inset of 34 gives a height of 90.
  return (
    <HandleBack onBack={() => true}>
      <StatusStrip barStyle="dark-content" color={PAGE} hidden={false} />
      <View style={styles.page}>
        <View style={styles.column}>
          <ErrorIllustration width={SCREEN_WIDTH} />
          <AnnouncedText size="xl" fontStyle="bold" accessibilityRole="header" style={styles.title}>
            Oh no!
          </AnnouncedText>
          <AnnouncedText color={THEME.text_body_main} style={styles.text}>
            Looks like we’ve encountered an error. Please retry loading your app in some time.
          </AnnouncedText>
          <VynButton
            text="Start Again"
            type={VynButtonTypes.ACTIVE}
            width={VynButtonWidthSize.LARGE}
            onPress={() => navigation.navigate('FirstScreen')}
          />
        </View>
        {errorCode ? (
          <>
            <Touchable
              onPress={openMoreInfo}
              style={[styles.moreInfo, { height: 56 + bottom, paddingBottom: bottom }]}
            >
              <Icon name="info" size={18} color={THEME.waitlist_blue} />
              <VynText color="primary" fontStyle="semiBold">
                {' More Info'}
              </VynText>
            </Touchable>
            <ErrorStatusModal
              isVisible={isModalOpen}
              gotItHandler={() => setIsModalOpen(false)}
              errorCode={errorCode}
            />
          </>
        ) : null}
      </View>
    </HandleBack>
  );
}

/**
 * `column` takes the height that the "More Info" bar leaves, so its content is centred in the
 * whole page if there is no bar.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PAGE },
  column: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { marginTop: DIMENSIONS.SPACING.l },
  text: {
    width: SCREEN_WIDTH * 0.8,
    marginTop: DIMENSIONS.SPACING.s,
    marginBottom: DIMENSIONS.SPACING.xl,
    lineHeight: 22,
  },
  moreInfo: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: THEME.bg_white,
  },
});
