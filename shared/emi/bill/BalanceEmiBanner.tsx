import { amountAt } from '../../../core/helpers/money';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { getMoney, shortMoney } from '../../../ui/money/getMoney';
import { isPaid, lastBill } from '../../cardBill/lastBill';
import { balanceEmiIntent } from '../balanceEmiIntent';
import { balanceEmiPlan } from '../balanceEmiPlan';
import { useBalanceEmi } from './useBalanceEmi';

interface BalanceEmiBannerProps {
  navigation: Pick<ScreenNavigation, 'navigate' | 'isFocused'>;
  /** Page name and action name that are sent with analytics events. */
  pageName: string;
  action: string;
  /** Page name in the "Balance_Emi_Flow" event. By default, the same as `pageName`. */
  screenName?: string;
  /** Navigation parameters for the page where the customer makes the down payment. */
  payment?: { madAmount?: number; callBalanceEmiApi: boolean };
  /** Called when the customer presses the banner, before the conversion opens. */
  onPress?: () => void;
}

/**
 * Describes an EMI plan that the customer has chosen. `status` is the status of the plan's down payment, and `amount` is
 * the amount that is converted to EMIs.
 */
function planText(status: number, amount?: number): string | undefined {
  const what = amount ? shortMoney(amount) : 'your bill';
  const texts: Record<number, string> = {
    4: `We’ll convert ${what} to EMIs after we get your down payment.`,
    8: `We got your down payment. We’re converting ${amount ? what : 'the rest of your bill'} to EMIs.`,
    10: `Your down payment failed. Please try again to convert ${what} to EMIs.`,
  };
  return texts[status];
}

/**
 * Suggests converting the bill to EMIs, or shows the status of a conversion that has already started. The page must
 * also render a `BalanceEmiDrawer`.
 */
export function BalanceEmiBanner({
  navigation,
  pageName,
  action,
  screenName = pageName,
  payment,
  onPress,
}: BalanceEmiBannerProps) {
  // Hides the offer to convert the bill to EMIs while the offer is loading, because the old offer may be outdated after
  // a payment or a conversion.
  const plan = balanceEmiPlan.useData((state) =>
    state.isLoading || state.hasFailed ? undefined : state.data,
  );
  const waiting = balanceEmiIntent.useData(({ data }) => data);
  const isBillPaid = lastBill.useData(({ data }) => data !== undefined && isPaid(data));
  // Ignores the pending down payment if the whole bill is paid, because nothing is left to convert.
  const intent = isBillPaid ? null : waiting;
  const { isLoading, handleConvertBalanceEmiDrawer } = useBalanceEmi();
  if (!plan?.eligible && !intent) return null;

  const open = () => {
    onPress?.();
    amplitudeLogEvent(amplitudeEvents.BALANCE_EMI_FLOW, { screen_name: screenName, action_name: action });
    EventLogger.actionEvent({ action, pageName });
    handleConvertBalanceEmiDrawer(navigation, payment);
  };

  const texts = intent
    ? { title: 'Your EMI plan', text: planText(intent.status, amountAt('amount', intent.requestData)) }
    : {
        title: 'Convert this bill to EMIs',
        text: `You can pay up to ${getMoney(plan?.maxEligibleAmt ?? 0, true)} in EMIs`,
      };
  return <ActionRow icon="insert-chart" {...texts} isLoading={isLoading} onPress={open} />;
}
