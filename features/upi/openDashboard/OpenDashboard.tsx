/*
 * Builds a home page as one scrolling column of sections, most of which take no props. On mount it
 * prepares the UPI state and then loads the dashboard buttons, and it follows links and
 * notifications until it unmounts. `retryUpiHome` runs again on focus and when the app returns to
 * the foreground. The only state of the page itself is whether the logout dialog is open;
 * `NextStep` reads its data from the UPI management store.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { ConfigManager } from '../../../shared/card/ConfigManager';
import { ExploreDashboard } from '../../../shared/home/explore/ExploreDashboard';
import { PaySection } from '../../../shared/home/explore/PaySection';
import { handleBackButtonClick } from '../../../shared/home/prompts/handleBackButtonClick';
import { useSessionUpkeep } from '../../../shared/launch/router/useSessionUpkeep';
import { LogoutModal } from '../../../shared/launch/signOut/LogoutModal';
import { followLinks } from '../../../shared/links/followLinks';
import { followNotifications } from '../../../shared/notifications/followNotifications';
import { CardDebt } from '../../../shared/repayment/bill/CardDebt';
import { processTypes } from '../../../shared/upi/bridge/upiEnums';
import { useExploreDashboard } from '../../../shared/upi/explore/useExploreDashboard';
import { ScanAndPayBtn } from '../../../shared/upi/home/ScanAndPayBtn';
import { retryUpiHome, useUpiHome } from '../../../shared/upi/home/useUpiHome';
import { useUpiManagement } from '../../../shared/upi/useUpiManagement';
import { BasicScreen } from '../../../ui/BasicScreen';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { useInsets } from '../../../ui/useInsets';
import { VynText } from '../../../ui/VynText';
import { QuorvelUPIBtn } from '../home/QuorvelUPIBtn';
import { UPIMiniDashboard } from '../home/UPIMiniDashboard';
import { UpiManagementBar } from '../home/UpiManagementBar';
import { CardInvitation } from './CardInvitation';

/** Space below the content, so that the floating button doesn't cover the last lines. */
const FLOATING_BUTTON_SPACE = 96;

/** Shows the home page of customers who only use UPI. */
export default function OpenDashboard() {
  const navigation = useNavigation();
  // Selects one field, so other session changes don't render the page again through this hook. An
  // empty or missing name gives the plain greeting "Hello".
  const firstName = useSession((data) => data.firstName);
  const [isLeaving, setIsLeaving] = useState(false);
  // Used twice, for the position of the floating button and for the space below the content, so
  // that both move together. With an inset of 34, the content gets 96 + 34 = 130 of bottom
  // padding.
  const { bottom } = useInsets();
  useSessionUpkeep({ isUpiHome: true });
  useUpiHome();
  // Covers the return from a page that was opened on top of this one. This page stays mounted
  // then, so the mount effect below doesn't run again.
  useFocusEffect(retryUpiHome);
  // Returning from another app doesn't change which page has the focus, so the focus effect alone
  // would miss it. The `isFocused` check skips the retry while another page covers this one.
  useOnForeground(() => navigation.isFocused() && retryUpiHome());
  // The `catch` comes before the `then`, so a failed preparation is reported and the dashboard
  // buttons are still loaded. In the opposite order, a failure would skip the buttons.
  useEffect(() => {
    ConfigManager.prepareUpiState()
      .catch((error) => sendErrorToFirebase(`Error in OpenDashboard, ${error}`))
      .then(() => useExploreDashboard.getState().getDashboardButtons());
  }, []);
  // Both calls return a function that stops them. The cleanup runs both functions on unmount, and
  // also before following again with a changed `navigation`, so that a link or notification isn't
  // handled twice.
  useEffect(() => {
    const stops = [followLinks(navigation), followNotifications(navigation)];
    return () => {
      for (const stop of stops) stop();
    };
  }, [navigation]);

  // The scan button and the logout dialog are siblings of the `ScrollView`, so they don't scroll
  // away with the content.
  return (
    <BasicScreen
      navigation={navigation}
      onBackPress={handleBackButtonClick}
      barStyle="light-content"
      statusBgColor={palette.deepBlue}
      screenBgColor={THEME.featured_card_bg}
    >
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={[styles.page, { paddingBottom: FLOATING_BUTTON_SPACE + bottom }]}
      >
        <View style={styles.ground}>
          <VynText size="l" fontStyle="bold" color="white" textAlign="left" accessibilityRole="header">
            {firstName ? `Hello, ${firstName}` : 'Hello'}
          </VynText>
          <VynText color="white" textAlign="left" style={styles.line}>
            Send money to anyone from your bank account.
          </VynText>
        </View>
        <UPIMiniDashboard />
        <CardDebt />
        <NextStep />
        <PaySection />
        <UpiManagementBar />
        <CardInvitation />
        <ExploreDashboard navigation={navigation} />
        <UnderlineButton text="Log out" onPress={() => setIsLeaving(true)} />
      </ScrollView>
      <ScanAndPayBtn bottomInset={bottom} />
      <LogoutModal isVisible={isLeaving} onClose={() => setIsLeaving(false)} />
    </BasicScreen>
  );
}

/** Shows the next step of the UPI setup. Hidden once the customer can pay by UPI. */
function NextStep() {
  const next = useUpiManagement((state) => state.upiButtonAction);
  // An empty action hides the card too, because `QuorvelUPIBtn` would have no step to offer. This
  // check must come first, since the second one reads fields of `next`.
  if (!next || next.redirectionAction.redirectValue === processTypes.SCAN_AND_PAY) return null;
  return (
    <View style={styles.next}>
      <View style={styles.texts}>
        <VynText size="m" fontStyle="bold" textAlign="left">
          Start using UPI in two minutes
        </VynText>
        <VynText color={THEME.text_body_main} textAlign="left" style={styles.line}>
          Verify your mobile number, choose a bank account and set a UPI PIN.
        </VynText>
      </View>
      <QuorvelUPIBtn data={next} />
    </View>
  );
}

/**
 * `page` sets no `alignItems`, so `ground` stretches and its color reaches both edges, while its
 * padding insets the text: 7.5% of a width of 400 is 30 on each side. `next` centers itself as a
 * narrower card.
 */
const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.l },
  ground: {
    gap: DIMENSIONS.SPACING.xs,
    paddingHorizontal: '7.5%',
    paddingTop: DIMENSIONS.SPACING.l,
    paddingBottom: DIMENSIONS.SPACING.xl,
    borderBottomLeftRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_4,
    borderBottomRightRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_4,
    backgroundColor: palette.deepBlue,
  },
  line: { lineHeight: 20 },
  next: {
    ...PANEL_STYLE,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.r,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.s },
});
