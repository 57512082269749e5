import { amplitudeEvents, amplitudeLogEvent } from '../../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../../core/logging/EventLogger';
import type { AppNavigator } from '../../../../core/navigation/AppNavigator';
import { useObserved } from '../../../../core/records/observable';
import { RepaymentOfferState } from '../../../repayment/RepaymentOfferState';
import { useHomeTab } from '../data/useHomeTab';
import { HomeRow } from '../HomeRow';

/** What a customer with a late bill can do besides paying it at once: an offer, or the settlement that runs. */
export function RepaymentSection({ navigation }: { navigation: Pick<AppNavigator, 'navigate'> }) {
  const hasOffers = useHomeTab((state) => state.repaymentEligibility);
  const hasSettlement = useHomeTab((state) => state.showSttlSummryBanner);
  const offerCount = useObserved(() => RepaymentOfferState.offerCount);

  const openOffers = () => {
    const action = 'ClickRepaymentOffer';
    const pageName = 'DashBoardHome';
    amplitudeLogEvent(amplitudeEvents.REPAYMENT, { screen_name: pageName, action_name: action });
    EventLogger.actionEvent({ pageName, action });
    const { downPaymentAmt, downPaymentType } = useHomeTab.getState().balanceEmiData ?? {};
    navigation.navigate('RepaymentAvail', { downPaymentMode: { downPaymentAmt, downPaymentType } });
  };

  if (hasSettlement)
    return (
      <HomeRow
        icon="receipt"
        tone="amber"
        title="Your settlement"
        text="See what is paid and what comes next"
        onPress={() => navigation.navigate('RepaymentSettle')}
      />
    );
  if (!hasOffers) return null;
  return (
    <HomeRow
      icon="redeem"
      tone="green"
      title="Easier ways to pay"
      text={offerCount > 1 ? `${offerCount} offers for your late bill` : 'An offer for your late bill'}
      onPress={openOffers}
    />
  );
}
