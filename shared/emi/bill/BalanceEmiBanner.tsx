import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { getMoney } from '../../../ui/money/getMoney';
import { balanceEmiPlan } from '../balanceEmiPlan';
import { useBalanceEmi } from './useBalanceEmi';

interface BalanceEmiBannerProps {
  navigation: Pick<ScreenNavigation, 'navigate' | 'isFocused'>;
  /** As analytics know the page and the press. */
  pageName: string;
  action: string;
  /** What a first payment that is still awaited is opened with. */
  payment?: { madAmount?: number; callBalanceEmiApi: boolean };
  /** Beside opening it. */
  onPress?: () => void;
}

/**
 * Offers to pay the bill in parts, or takes up a conversion that still waits for its first payment. Its page holds a
 * `BalanceEmiDrawer`, too.
 */
export function BalanceEmiBanner({ navigation, pageName, action, payment, onPress }: BalanceEmiBannerProps) {
  // What was offered before a payment or a conversion no longer holds.
  const plan = balanceEmiPlan.use((state) => (state.isLoading || state.hasFailed ? undefined : state.data));
  const { isLoading, handleConvertBalanceEmiDrawer } = useBalanceEmi();
  if (!plan?.eligible) return null;

  const open = () => {
    onPress?.();
    amplitudeLogEvent(amplitudeEvents.BALANCE_EMI_FLOW, { screen_name: pageName, action_name: action });
    EventLogger.actionEvent({ action, pageName });
    handleConvertBalanceEmiDrawer(navigation, payment);
  };

  return (
    <ActionRow
      icon="insert-chart"
      title="Pay this bill in parts"
      text={`Up to ${getMoney(plan.maxEligibleAmt, true)} in instalments`}
      isLoading={isLoading}
      onPress={open}
    />
  );
}
