import { amplitudeEvents, amplitudeLogEvent } from '../../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../../core/logging/EventLogger';
import type { ScreenNavigation } from '../../../../core/navigation/useNavigation';
import { ActionRow } from '../../../../ui/boxes/ActionRow';
import { getMoney } from '../../../../ui/money/getMoney';
import { balanceEmiPlan } from '../../../emi/balanceEmiPlan';
import { useBalanceEmi } from '../../../emi/bill/useBalanceEmi';

interface BalanceEmiBannerProps {
  navigation: Pick<ScreenNavigation, 'navigate' | 'isFocused'>;
  /** The minimum amount due of the bill. */
  madAmount?: number;
}

/** Offers to pay the bill in parts, or takes up a conversion that still waits for its first payment. */
export function BalanceEmiBanner({ navigation, madAmount }: BalanceEmiBannerProps) {
  // What was offered before a payment or a conversion no longer holds.
  const plan = balanceEmiPlan.use((state) => (state.isLoading || state.hasFailed ? undefined : state.data));
  const { isLoading, handleConvertBalanceEmiDrawer } = useBalanceEmi();
  if (!plan?.eligible) return null;

  const open = () => {
    const action_name = 'HomepageBalanceEmiClick';
    const screen_name = 'HelperForDashboard';
    amplitudeLogEvent(amplitudeEvents.BALANCE_EMI_FLOW, { screen_name, action_name });
    EventLogger.actionEvent({ action: action_name, pageName: 'DashboardHome' });
    handleConvertBalanceEmiDrawer(navigation, { madAmount, callBalanceEmiApi: true });
  };

  return (
    <ActionRow
      icon="calendar-today"
      title="Pay this bill in parts"
      text={`Up to ${getMoney(plan.maxEligibleAmt, true)} in instalments`}
      isLoading={isLoading}
      onPress={open}
    />
  );
}
