/*
 * Offers two ways to get the card, of which only "Create FD" can be pressed. `forReason` renders
 * `MoreInfo` once the route has a reason, and `createFd` passes that reason on to the page that
 * `getReasonScreen` names. The page sends no request for a price; the explanation that follows it
 * takes care of that.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { loadPage } from '../../../core/navigation/loadPage';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import { getReasonScreen } from '../../../shared/decision/getReasonScreen';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { forReason, type ReasonProps } from './forReason';
import { NeedMoreInfoOption } from './NeedMoreInfoOption';

/**
 * Selects the route parameters in `forReason` and names the page in both kinds of event.
 */
const pageName = 'LiteNeedMoreInfo';

/**
 * Asks applicants to create a fixed deposit, because the bank requires a deposit for their card. The other option,
 * income verification, is disabled.
 */
function MoreInfo({ reason }: ReasonProps) {
  const navigation = useNavigation();

  // `loadPage` gets the result of `getReasonScreen`, the same function that chooses the target in
  // `createFd`. If one of them changes, the other has to follow, or a different page is loaded
  // than the one that opens.
  useFocusEffect(() => {
    analytics.event('Onboarding_Status', { page: pageName });
    EventLogger.pageEvent({ pageName });
    loadPage(getReasonScreen());
  });
  const createFd = () => {
    EventLogger.actionEvent({ action: 'createFd', pageName });
    // `||` rather than `??`, because `forReason` stops only an undefined reason. An empty string
    // gets this far and would otherwise be passed on; here it becomes "metalDeclined".
    navigation.navigate(getReasonScreen(), { reason: reason || 'metalDeclined' });
  };

  // `onBackPress` does nothing but return true, which in React Native's back handling means that
  // the press has been dealt with. So the applicant stays on this page until they choose an
  // option.
  return (
    <Screen
      navigation={navigation}
      onBackPress={() => true}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      screenBgColor={THEME.bg_primary_background}
    >
      <View style={styles.band}>
        <VynText
          size="xl"
          fontStyle="bold"
          color="white"
          numberOfLines={1}
          adjustsFontSizeToFit
          accessibilityRole="header"
        >
          We need more information
        </VynText>
        <VynText color="white">You can choose from the below options:</VynText>
      </View>
      <ScrollView contentContainerStyle={styles.options}>
        <NeedMoreInfoOption
          logo="account-balance"
          label="Verify Income"
          text="Log in using NetBanking or upload bank statements of your salary account"
          isActive={false}
        />
        <VynText fontStyle="bold">OR</VynText>
        <NeedMoreInfoOption
          logo="insert-chart"
          label="Create FD"
          text={['No income verification required', 'Assured card, No credit score required']}
          handler={createFd}
          isActive
        />
      </ScrollView>
    </Screen>
  );
}

/**
 * `MoreInfo` can rely on `reason` being a string, because the wrapper redirects when it is
 * undefined.
 */
const LiteNeedMoreInfo = forReason(pageName, MoreInfo);
export default LiteNeedMoreInfo;

const styles = StyleSheet.create({
  band: {
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.xl,
    paddingHorizontal: DIMENSIONS.SPACING.l,
    backgroundColor: THEME.tabs_top_primary,
  },
  options: { gap: DIMENSIONS.SPACING.l, paddingVertical: DIMENSIONS.SPACING.xl },
});
