/*
 * Shows the EMI actions as cards in a horizontal row: one for the bill and, for customers who may
 * borrow, one for cash. The plan decides whether the bill card starts the conversion through the
 * useBalanceEmi store or opens a drawer that explains why there is no offer. The loan offer only
 * adds the cash card, so the row doesn't wait for it. If the plan can't be loaded, the cash card
 * is still shown, on its own and outside the row.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { balanceEmiPlan } from '../../../shared/emi/balanceEmiPlan';
import { NoBalanceEmiDrawer } from '../../../shared/emi/bill/NoBalanceEmiDrawer';
import { useBalanceEmi } from '../../../shared/emi/bill/useBalanceEmi';
import { loanOffer } from '../../../shared/loans/loanOffer';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, PANEL_STYLE, SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { EmiInfoCard } from './EmiInfoCard';

const { BALANCE_EMI_FLOW, VYNCASH_APPLICATION_FLOW } = amplitudeEvents;

/** Offers to convert the bill to EMIs. If the customer is eligible for a loan, also offers the loan. */
export function BalanceEmi({ navigation }: { navigation: ScreenNavigation }) {
  const { data: plan, isLoading, hasFailed } = balanceEmiPlan.useData();
  const isOpening = useBalanceEmi((state) => state.isLoading);
  // Missing data counts as not eligible, so the cash card may join the row later, when the loan
  // offer is known.
  const mayBorrow = loanOffer.useData(({ data }) => data?.eligible) ?? false;
  const [showsReason, setShowsReason] = useState(false);
  // Data alone isn't enough: while the plan is loading, neither the row nor the log entry relies
  // on it.
  const isKnown = plan !== undefined && !isLoading;
  const hasOffer = plan?.eligible === true;

  // Logs once the plan is known, and again if either offer changes. A customer with a loan offer
  // but no bill offer is logged as `plcc_true_balEmi_false`.
  useEffect(() => {
    if (isKnown)
      amplitudeLogEvent(BALANCE_EMI_FLOW, {
        screen_name: 'EMIDashboard',
        status: `plcc_${mayBorrow}_balEmi_${hasOffer}`,
      });
  }, [isKnown, mayBorrow, hasOffer]);

  const convertBill = () => {
    const action_name = 'BalEMIEligibleClick';
    amplitudeLogEvent(BALANCE_EMI_FLOW, { screen_name: 'DashboardEmi', action_name });
    EventLogger.actionEvent({ pageName: 'DashboardEmi', action: action_name });
    // Takes the action from the store at the time of the press, without subscribing to it. The
    // navigation is handed over because the store's action has no hook to get it from.
    useBalanceEmi.getState().handleConvertBalanceEmiDrawer(navigation);
  };
  const navigateToVynCash = () => {
    const action_name = 'ActionPlccBannerClick';
    amplitudeLogEvent(VYNCASH_APPLICATION_FLOW, { screen_name: 'DashboardEmi', action_name });
    navigation.navigate('PlccStory', { eligible: mayBorrow, fromBanner: true });
  };

  // Two cards get 75% of the container each, so that part of the second is visible beside the
  // first; a single one gets 95%. With a container of 360, that is 270 or 342. After a failure the
  // cash card stands alone, so it is wide too.
  const width = DIMENSIONS.CONTAINER_WIDTH * (mayBorrow && !hasFailed ? 0.75 : 0.95);
  // Both variants have the same key, so React keeps the card in place when the offer changes.
  // Testing hasOffer also tells the compiler that the plan is defined in the first branch.
  const bill = hasOffer ? (
    <EmiInfoCard
      key="bill"
      text="Convert Bill to EMI"
      subText={plan.maxEligibleAmt}
      dueDate={plan.dueDate}
      icon="receipt"
      isLoading={isOpening}
      handler={convertBill}
      width={width}
    />
  ) : (
    <EmiInfoCard
      key="bill"
      text="Convert Bill to EMI"
      subText="Check Eligibility"
      icon="receipt"
      handler={() => setShowsReason(true)}
      width={width}
    />
  );
  // False without a loan offer, which React renders as nothing. The key is needed because the
  // cards are passed as an array, whose order depends on hasOffer.
  const cash = mayBorrow && (
    <EmiInfoCard
      key="cash"
      text="Get Instant Cash"
      subText="Within 30 seconds"
      icon="account-balance"
      handler={navigateToVynCash}
      width={width}
    />
  );

  return (
    <View style={styles.section}>
      <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header" style={styles.title}>
        Actions
      </VynText>
      <QueryContent
        what="your EMI options"
        hasFailed={hasFailed}
        onRetry={balanceEmiPlan.fetchIfNeeded}
        placeholder={<Skeleton style={styles.placeholder} />}
      >
        {isKnown && !hasFailed && (
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            snapToInterval={width + GAP}
            decelerationRate="fast"
            contentContainerStyle={styles.cards}
          >
            {hasOffer ? [bill, cash] : [cash, bill]}
          </ScrollView>
        )}
      </QueryContent>
      {hasFailed && cash && <View style={styles.cards}>{cash}</View>}
      <NoBalanceEmiDrawer
        showBalanceEmiDrawer={showsReason}
        handleNoBalanceEmiDrawer={() => setShowsReason(false)}
        displayReason={plan?.displayReason ?? ''}
      />
    </View>
  );
}

/**
 * Used between the cards and in snapToInterval, which must agree so that the row stops at the
 * start of a card: with cards of 270, the second one starts 290 further on.
 */
const GAP = 20;
/**
 * Lines up the title and the first card with the centred container, while the row itself can
 * scroll across the whole screen. A screen of 400 with a container of 360 gives 20.
 */
const EDGE = (SCREEN_WIDTH - DIMENSIONS.CONTAINER_WIDTH) / 2;
const styles = StyleSheet.create({
  section: { gap: DIMENSIONS.SPACING.s },
  title: { marginHorizontal: EDGE },
  placeholder: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    height: 82,
    alignSelf: 'center',
    borderRadius: PANEL_STYLE.borderRadius,
  },
  // Leaves space for the shadows of the cards.
  cards: { gap: GAP, paddingHorizontal: EDGE, paddingVertical: DIMENSIONS.SPACING.s },
});
