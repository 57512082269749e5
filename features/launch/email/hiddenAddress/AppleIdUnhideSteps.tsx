/*
 * Explains in words and in an animated phone picture how to stop sharing a hidden address, then
 * sends the customer back to sign in again. The name of one settings menu depends on the iOS
 * version; it is worked out once per render and passed to both the text and the picture, so that
 * they agree. Viewing the page and pressing the button are each reported to three loggers. The
 * retry also leaves a mark in the global session data before it leaves the page.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { amplitudeEvents, amplitudeLogEvent } from '../../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { postHogCapture } from '../../../../core/logging/postHogCapture';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { shell } from '../../../../platform/shell';
import { MailIllustration } from '../../../../shared/launch/email/MailIllustration';
import { UpiInfoContainer } from '../../../../ui/boxes/UpiInfoContainer';
import { VynButton } from '../../../../ui/buttons/VynButton';
import { PageTitle } from '../../../../ui/headers/PageTitle';
import { Screen } from '../../../../ui/Screen';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { PhoneList } from './PhoneList';

/**
 * Both the view and the retry are logged under this name, which ties the two together in
 * analytics.
 */
const pageName = 'Page_AppleIdUnhideSteps';

/** Returns the name of a menu in the iPhone's settings, which Apple has renamed in iOS 17. */
const menuName = () =>
  Number.parseFloat(shell.release()) < 17 ? 'Password & Security' : 'Sign-In & Security';

/**
 * `PhoneList` finds the highlighted row by comparing texts, so `chosen` must equal one of the
 * `rows` exactly. Except on the last page, `chosen` is also the title of the next page, as if the
 * row had been tapped. That is why `menu` appears as a row, as the chosen row and as a title.
 */
const pagesOf = (menu: string) => [
  { title: 'Settings', rows: ['Apple ID', 'Wi-Fi', 'Bluetooth'], chosen: 'Apple ID' },
  { title: 'Apple ID', rows: ['Personal Information', menu, 'Payment & Shipping'], chosen: menu },
  {
    title: menu,
    rows: ['Change Password', 'Sign-in with Apple', 'Trusted Phone'],
    chosen: 'Sign-in with Apple',
  },
  { title: 'Sign-in with Apple', rows: ['Calendar', 'Music', 'Quorvel'], chosen: 'Quorvel' },
  { title: 'Quorvel', rows: ['Hide My Email', 'Stop using Apple ID'], chosen: 'Stop using Apple ID' },
];

/**
 * Page for customers who have signed in with Apple and hidden their email ID. Explains how to change this in the
 * iPhone's settings, so that Quorvel gets their real email ID instead of an address that Apple has created.
 */
export default function AppleIdUnhideSteps() {
  const navigation = useNavigation();
  // `parseFloat` stops at the second dot: "16.7.2" gives 16.7 and so the older name, while
  // "17.0.1" gives 17 and the newer one. Text that isn't a number gives NaN, which is not below
  // 17, and so also the newer name.
  const menu = menuName();

  useFocusEffect(() => {
    EventLogger.pageEvent({ pageName });
    amplitudeLogEvent(amplitudeEvents.SCREEN_VIEWED, { screen_name: pageName });
    postHogCapture.screen({ pageName });
  });

  const retry = () => {
    const action = 'RetrySignIn';
    EventLogger.actionEvent({ pageName, action });
    amplitudeLogEvent(amplitudeEvents.REPAYMENT, { screen_name: pageName, action_name: action });
    postHogCapture.tocuhEvent({ pageName, action });
    // Set before navigating, so that the sign-in page finds the value when it opens. It is
    // assigned rather than increased, so several retries still leave 1.
    GLOBAL_DATA.appleIdHiddenCount = 1;
    navigation.navigate('EmailSignIn');
  };

  // `pagesOf` returns a new array on each render, but this doesn't restart the animation, because
  // the timer in `PhoneList` depends only on the array's length. Five pages of 1600 ms make a
  // round of 8 seconds.
  return (
    <Screen
      navigation={navigation}
      footer={
        <>
          <VynText color={THEME.text_body_main}>Once done, tap below to retry signing in</VynText>
          <VynButton text="Retry Sign-in" onPress={retry} />
        </>
      }
    >
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.header}>
          <MailIllustration mark="hidden" width={96} />
          <PageTitle size="m" fontStyle="semiBold" textAlign="left" style={styles.title}>
            Failed to verify as you hid your real email ID
          </PageTitle>
        </View>
        <UpiInfoContainer shadowDepth={DIMENSIONS.SPACING.s}>
          <VynText fontStyle="semiBold" textAlign="left">
            How to fix?
          </VynText>
          <VynText textAlign="left" color={THEME.text_body_main} style={styles.path}>
            {`Go to Settings ->Apple ID -> ${menu} -> Sign-in with Apple ->Quorvel -> Tap on Stop using Apple ID`}
          </VynText>
        </UpiInfoContainer>
        <PhoneList pages={pagesOf(menu)} pageMs={1600} />
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: {
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.l,
    paddingTop: DIMENSIONS.SPACING.l,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    width: SCREEN_WIDTH * 0.85,
    gap: DIMENSIONS.SPACING.sm,
  },
  title: { flex: 1, lineHeight: 24 },
  path: { marginTop: DIMENSIONS.SPACING.s, lineHeight: 22 },
});
