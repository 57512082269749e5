import { creditOffer } from '../../shared/decision/offer/CreditOffer';
import { FD_OFFER_DATA } from '../../shared/decision/offer/FD_OFFER_DATA';
import type { Elsewhere } from '../../shared/fd/forApplicants';

/**
 * Redirects to `StatusScreen` if no offer is approved. `StatusScreen` opens the current step of the card application.
 */
export const needsOffer: Elsewhere = () => (FD_OFFER_DATA.offerId ? undefined : { backTo: 'StatusScreen' });

/** Redirects to `LiteOfferScreen` if the bank's offer isn't loaded yet, because that page loads the offer. */
export const needsCardHoldersOffer: Elsewhere = () => {
  const { offerId, fdAmount } = creditOffer.getData() ?? {};
  return offerId && fdAmount ? undefined : { to: 'LiteOfferScreen' };
};
