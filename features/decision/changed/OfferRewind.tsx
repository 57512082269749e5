/*
 * Presents a replacement offer and lets the applicant accept it. The first effect loads the header
 * texts for the `offerType` from the route; the second watches the result and leaves the page if
 * there is no offer or if loading failed. Accepting, and the move to the application status after
 * it, happen in `useOfferRewind`, whose state also drives the footer button.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { DecisionIllustration } from '../../../shared/decision/DecisionIllustration';
import { callBot } from '../../../shared/support/callBot';
import { BrandAndBankContainer } from '../../../ui/branding/BrandAndBankContainer';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, PANEL_STYLE, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { useOfferRewind } from './useOfferRewind';

/** Page that offers the card of another bank to applicants whom the first bank can't accept. */
export default function OfferRewind() {
  const navigation = useNavigation();
  const { offerType, navObj } = useParams('OfferRewind') ?? {};
  const { state, getRewindOffer, acceptRewindOffer } = useOfferRewind();
  // Without an `offerType` there is nothing to load, so this counts the same as a 404 from the
  // backend.
  const hasNone = !offerType || state.notFound;

  // `getRewindOffer` is a new function on each render, so it is left out of the dependencies. With
  // it, each stored result would cause a render that starts the next request.
  useEffect(() => {
    EventLogger.pageEvent({ pageName: 'OfferRewind', ...(offerType && { offerType }) });
    if (offerType) getRewindOffer(offerType);
  }, [offerType]);

  // While the offer is loading, both conditions are false and the applicant stays here. Once one
  // of them becomes true, this effect leaves the page.
  useEffect(() => {
    if (!hasNone && !state.hasFailed) return;
    // `navObj` holds the route and parameters that the caller wants if there is no offer. It
    // doesn't apply to a failed load, because an offer may still exist then. So a 404 with
    // `navObj` opens the caller's route, while a 404 without it, or any other loading error, opens
    // 'ErrorScreen'.
    const [route, params] = (hasNone && navObj) || ['ErrorScreen'];
    navigation.whenFocused(() => navigation.navigate(route, params));
  }, [hasNone, state.hasFailed, navObj, navigation]);

  // `hasNone` is part of `isLoading`, so the page doesn't present an offer before the redirect
  // takes place. After a failed load `state.isLoading` stays true as well, because no offer was
  // stored. The back handler returns true, which in React Native means that the press has been
  // dealt with.
  return (
    <Screen
      navigation={navigation}
      onBackPress={() => true}
      isLoading={hasNone || state.isLoading}
      footer={
        <>
          <VynButton
            text="Check other offers"
            type={state.isBtnLoading ? VynButtonTypes.LOADING : VynButtonTypes.ACTIVE}
            onPress={acceptRewindOffer}
          />
          <UnderlineButton
            text="Need help?"
            onPress={() => callBot(navigation, { calledFrom: 'rewindScreen' })}
          />
        </>
      }
    >
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.card}>
          <RoundIcon
            name="warning"
            size={48}
            color={THEME.state_failed}
            backgroundColor={THEME.pl_bg_status_failed}
          />
          <View style={styles.texts}>
            <VynText size="s" fontStyle="bold" textAlign="left">
              {state.header}
            </VynText>
            <VynText size="xxs" textAlign="left" color={THEME.text_body_main}>
              {state.subHeader}
            </VynText>
          </View>
        </View>
        <VynText size="xl" fontStyle="bold" color="primary" accessibilityRole="header">
          You can still get Quorvel
        </VynText>
        <VynText size="s">{'Same Benefits.\nJust a new banking partner!'}</VynText>
        <DecisionIllustration subject="bank" mark="check" width={SCREEN_WIDTH * 0.6} />
        <BrandAndBankContainer bankLogoSize={BANK_LOGO} />
      </ScrollView>
    </Screen>
  );
}

const BANK_LOGO = { width: 96, height: 40 };
/**
 * `flexGrow` lets short content fill the height, so that it can be centred, while longer content
 * can still scroll. The constants below the component are read only during rendering, when the
 * module has finished loading.
 */
const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingTop: DIMENSIONS.SPACING.l,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
  card: {
    ...PANEL_STYLE,
    width: DIMENSIONS.CONTAINER_WIDTH,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.r,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
});
