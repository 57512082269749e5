import { useState } from 'react';
import { checkForKey } from '../../../../core/helpers/lookups';
import { amplitudeEvents, amplitudeLogEvent } from '../../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../../core/logging/sendErrorToFirebase';
import type { ScreenNavigation } from '../../../../core/navigation/useNavigation';
import { toast } from '../../../../platform/toast';
import { getMoney } from '../../../../ui/money/getMoney';
import { readBalanceIntent } from '../data/offers';
import { useHomeTab } from '../data/useHomeTab';
import { HomeRow } from '../HomeRow';
import { handleConvertBalanceEmiDrawer } from './BalanceEmiDrawer';

interface BalanceEmiBannerProps {
  navigation: Pick<ScreenNavigation, 'navigate' | 'isFocused'>;
  /** The minimum amount due of the bill. */
  madAmount?: number;
}

/** Offers to pay the bill in parts, or takes up a conversion that still waits for its first payment. */
export function BalanceEmiBanner({ navigation, madAmount }: BalanceEmiBannerProps) {
  const plan = useHomeTab((state) => state.balanceEmiData);
  const [isLoading, setIsLoading] = useState(false);
  if (!plan) return null;

  const open = async () => {
    const action_name = 'HomepageBalanceEmiClick';
    const screen_name = 'HelperForDashboard';
    amplitudeLogEvent(amplitudeEvents.BALANCE_EMI_FLOW, { screen_name, action_name });
    EventLogger.actionEvent({ action: action_name, pageName: 'DashboardHome' });
    setIsLoading(true);
    const intent = await readBalanceIntent().catch((error) => {
      sendErrorToFirebase(`Error in getIntent in HelperForDashboard ${error}`);
      return null;
    });
    setIsLoading(false);

    // The customer may have gone elsewhere meanwhile.
    if (!navigation.isFocused()) return;
    if (intent === null) return toast.show('Something went wrong. Please try again later!', 'long');
    if (Array.isArray(intent) && intent.length === 0) return handleConvertBalanceEmiDrawer(true);
    const paymentStatus = checkForKey('status', intent, true);
    const requestData = checkForKey('requestData', intent, true);
    const paymentInformation = { paymentStatus, requestData, madAmount, callBalanceEmiApi: true };
    navigation.navigate('PaymentConfirmation', { paymentInformation });
  };

  return (
    <HomeRow
      icon="calendar-today"
      title="Pay this bill in parts"
      text={`Up to ${getMoney(plan.maxEligibleAmt, true)} in instalments`}
      isLoading={isLoading}
      onPress={open}
    />
  );
}
