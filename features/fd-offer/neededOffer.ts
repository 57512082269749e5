import { creditOffer } from '../../shared/decision/offer/CreditOffer';
import { FD_OFFER_DATA } from '../../shared/decision/offer/FD_OFFER_DATA';
import type { Elsewhere } from '../../shared/fd/forApplicants';

/** Without an approved offer the router knows how the application stands. */
export const needsOffer: Elsewhere = () => (FD_OFFER_DATA.offerId ? undefined : { backTo: 'StatusScreen' });

/** The offer page loads what the bank offers to the card holder to be. */
export const needsCardHoldersOffer: Elsewhere = () => {
  const { offerId, fdAmount } = creditOffer.getData() ?? {};
  return offerId && fdAmount ? undefined : { to: 'LiteOfferScreen' };
};
