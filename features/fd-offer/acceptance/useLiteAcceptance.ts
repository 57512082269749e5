import { analytics } from '../../../platform/analytics';
import { useAcceptance } from '../../../shared/decision/offer/useAcceptance';

/** Like `useAcceptance`, for cards that are secured by a deposit. Logs its own analytics events. */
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
