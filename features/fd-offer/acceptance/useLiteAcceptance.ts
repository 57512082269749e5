import { analytics } from '../../../platform/analytics';
import { useAcceptance } from '../../../shared/decision/offer/useAcceptance';

/** Accepts the bank's offer of a secured card. */
export function useLiteAcceptance() {
  const { isAccepting, accept } = useAcceptance(() => analytics.event('Conversion_LiteCreditOfferAccepted'));
  return {
    isAccepting,
    accept() {
      analytics.event('Action_AcceptLiteCreditOffer');
      return accept();
    },
  };
}
