import { useState } from 'react';
import { tellFailure } from '../../../../core/errors/tellFailure';
import { amplitudeEvents, amplitudeLogEvent } from '../../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../../core/logging/sendErrorToFirebase';
import type { ScreenNavigation } from '../../../../core/navigation/useNavigation';
import { ActionRow } from '../../../../ui/boxes/ActionRow';
import { getMoney } from '../../../../ui/money/getMoney';
import { balanceEmiIntent } from '../../../emi/balanceEmiIntent';
import { balanceEmiPlan } from '../../../emi/balanceEmiPlan';
import { useHomeTab } from '../useHomeTab';

interface BalanceEmiBannerProps {
  navigation: Pick<ScreenNavigation, 'navigate' | 'isFocused'>;
  /** The minimum amount due of the bill. */
  madAmount?: number;
}

/** Offers to pay the bill in parts, or takes up a conversion that still waits for its first payment. */
export function BalanceEmiBanner({ navigation, madAmount }: BalanceEmiBannerProps) {
  // What was offered before a payment or a conversion no longer holds.
  const plan = balanceEmiPlan.use((state) => (state.isLoading || state.hasFailed ? undefined : state.data));
  const [isLoading, setIsLoading] = useState(false);
  if (!plan?.eligible) return null;

  const open = async () => {
    const action_name = 'HomepageBalanceEmiClick';
    const screen_name = 'HelperForDashboard';
    amplitudeLogEvent(amplitudeEvents.BALANCE_EMI_FLOW, { screen_name, action_name });
    EventLogger.actionEvent({ action: action_name, pageName: 'DashboardHome' });
    setIsLoading(true);
    try {
      const intent = await balanceEmiIntent.read();
      // The customer may have gone elsewhere meanwhile.
      if (navigation.isFocused()) goOn(intent);
    } catch (error) {
      sendErrorToFirebase(`Error in getIntent in HelperForDashboard ${error}`);
      if (navigation.isFocused())
        tellFailure(error, {}, 'Something went wrong. Please try again later!', 'long');
    }
    setIsLoading(false);
  };

  const goOn = (intent: Awaited<ReturnType<typeof balanceEmiIntent.read>>) => {
    if (!intent) return useHomeTab.getState().handleConvertBalanceEmiDrawer(true);
    const { status: paymentStatus, requestData } = intent;
    const paymentInformation = { paymentStatus, requestData, madAmount, callBalanceEmiApi: true };
    navigation.navigate('PaymentConfirmation', { paymentInformation });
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
