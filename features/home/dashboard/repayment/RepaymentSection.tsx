/*
 * Chooses between a retry message, a settlement link, an offers link and nothing, based on the
 * kind of help that `lateBillHelp` reports. The checks run in this order, so a failure hides both
 * links, and a choice of EMIs hides the offers but not the settlement.
 */
import { amplitudeEvents, amplitudeLogEvent } from '../../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../../core/logging/EventLogger';
import type { AppNavigation } from '../../../../core/navigation/AppNavigation';
import { balanceEmiIntent } from '../../../../shared/emi/balanceEmiIntent';
import { balanceEmiPlan } from '../../../../shared/emi/balanceEmiPlan';
import { lateBillHelp } from '../../../../shared/repayment/lateBillHelp';
import { ActionRow } from '../../../../ui/boxes/ActionRow';
import { QueryContent } from '../../../../ui/placeholders/QueryContent';

/**
 * Shows customers with an overdue bill a link to the repayment offers. Customers who have agreed with the card issuer
 * to pay a lower amount see a link to this settlement instead.
 */
export function RepaymentSection({ navigation }: { navigation: Pick<AppNavigation, 'navigate'> }) {
  const { data: help, hasFailed } = lateBillHelp.useData();
  const hasChosenEmis = balanceEmiIntent.useData(({ data }) => Boolean(data));

  const openOffers = () => {
    const action = 'ClickRepaymentOffer';
    const pageName = 'DashBoardHome';
    amplitudeLogEvent(amplitudeEvents.REPAYMENT, { screen_name: pageName, action_name: action });
    EventLogger.actionEvent({ pageName, action });
    // Reads the plan at the time of the press, so the section doesn't render again when the plan
    // changes. Without a plan, both down payment fields are undefined and the offers screen still
    // opens.
    const { downPaymentAmt, downPaymentType } = balanceEmiPlan.getData() ?? {};
    navigation.navigate('RepaymentAvail', { downPaymentMode: { downPaymentAmt, downPaymentType } });
  };

  // Passes no placeholder and no children, so this shows just the failure and its retry.
  if (hasFailed)
    return (
      <QueryContent what="your offers" hasFailed onRetry={lateBillHelp.fetchIfNeeded} placeholder={null} />
    );
  if (help === 'settlement')
    return (
      <ActionRow
        icon="receipt"
        tone="amber"
        title="Your settlement"
        text="See what you have paid and what is left to pay"
        onPress={() => navigation.navigate('RepaymentSettle')}
      />
    );
  // Also covers the time before the help is known: `help` is then undefined and nothing shows.
  if (help !== 'offers' || hasChosenEmis) return null;
  return (
    <ActionRow
      icon="redeem"
      tone="green"
      title="Easier ways to pay"
      text="See how you can pay your overdue bill"
      onPress={openOffers}
    />
  );
}
