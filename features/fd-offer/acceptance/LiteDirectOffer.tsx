/*
 * Presents the approved card with its credit limit, the deposit and the issuing bank, and lets the
 * applicant take it. The figures come from the shared `FD_OFFER_DATA` and not from route
 * parameters. The button marks the applicant as eligible in `GLOBAL_DATA` and hands over to
 * `takeOffer`, while `useTask` supplies the busy state that the button shows. The exported
 * component is `ApprovedOffer` wrapped by `forApplicants`, with `needsOffer` as the condition
 * passed along.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { FD_OFFER_DATA } from '../../../shared/decision/offer/FD_OFFER_DATA';
import { takeOffer } from '../../../shared/decision/offer/takeOffer';
import { getMetalStatus } from '../../../shared/fd/depositFigures';
import { forApplicants } from '../../../shared/fd/forApplicants';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { MainButton } from '../MainButton';
import { needsOffer } from '../neededOffer';
import { SliderComponent } from './SliderComponent';

/**
 * Shared by the analytics event and the page event, so that both use the same name.
 */
const pageName = 'LiteDirectOffer';

/**
 * Shows the approved card after the applicant has confirmed the deposit. The back button does nothing, because the
 * previous page would confirm the deposit again.
 */
function ApprovedOffer() {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  const { fdAmount, creditLimit, bankName } = FD_OFFER_DATA;

  // Tied to focus and not to mounting, so coming back to the page counts as another view.
  useFocusEffect(() => {
    analytics.event('Onboarding_Status', { page: pageName });
    EventLogger.pageEvent({ pageName });
  });
  const take = () =>
    run(async () => {
      analytics.event('Action_GetQuorvelLite');
      // Set before the call of `takeOffer`, so the flag is already true for everything that runs
      // there.
      GLOBAL_DATA.eligible = true;
      // The promise is returned so that the task ends only when `takeOffer` settles, and so that
      // an error in it reaches `run`.
      return takeOffer(navigation, false);
    });

  // The deposit decides which card the slider shows. A deposit of null or 0 hides its figure, and
  // the ternary matters there: `0 && …` would yield the number 0, which React Native can't render
  // outside a text element. The credit limit has no such condition and is shown even if it is
  // null.
  return (
    <Screen
      navigation={navigation}
      onBackPress={() => true}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      screenBgColor={THEME.bg_primary_background}
      footer={<MainButton text="Get Quorvel" isBusy={isBusy} onPress={take} />}
    >
      <ScrollView bounces={false}>
        <View style={styles.head}>
          <SliderComponent variant={getMetalStatus({ amount: fdAmount }) ? 'metal' : 'plastic'} />
        </View>
        <View style={styles.figures}>
          <Figure label="Credit Limit" amount={creditLimit} />
          {fdAmount ? <Figure label="FD Amount" amount={fdAmount} /> : null}
        </View>
        {bankName && (
          <VynText size="xxs" color={THEME.text_body_main} style={styles.bank}>
            {`This card is issued by ${bankName}`}
          </VynText>
        )}
      </ScrollView>
    </Screen>
  );
}

/**
 * Figures grow to share the row, so the credit limit takes the full width if there is no deposit
 * to show.
 */
const Figure = ({ label, amount }: { label: string; amount: number | null }) => (
  <View style={styles.figure}>
    <VynText size="xxs" color={THEME.text_body_main}>
      {label}
    </VynText>
    <MoneyComp amount={amount} hideSuperScript size="l" />
  </View>
);

const LiteDirectOffer = forApplicants(ApprovedOffer, needsOffer);
export default LiteDirectOffer;

/**
 * The head gets this much extra space at its bottom, and the panel moves up by the same amount. So
 * the panel overlaps the coloured head by 32 without covering the slider.
 */
const LIFT = 32;
const styles = StyleSheet.create({
  head: { paddingBottom: LIFT, backgroundColor: THEME.tabs_top_primary },
  figures: {
    ...PANEL_STYLE,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    // On a small phone, large amounts wrap to separate lines.
    flexWrap: 'wrap',
    gap: DIMENSIONS.SPACING.s,
    marginTop: -LIFT,
    padding: DIMENSIONS.SPACING.r,
  },
  figure: { flexGrow: 1, alignItems: 'center', gap: DIMENSIONS.SPACING.xxs },
  bank: { marginTop: DIMENSIONS.SPACING.sm },
});
