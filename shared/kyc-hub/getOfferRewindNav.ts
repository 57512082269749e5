import type { Routes } from '../../core/navigation/Routes';

/**
 * Returns the parameters of the page `OfferRewind`, which opens if the card application was reset during the KYC.
 * `navObj` is the page that opens afterwards if there is no new offer.
 */
export const getOfferRewindNav = (offerType?: string): NonNullable<Routes['OfferRewind']> => ({
  offerType,
  navObj: offerType === 'AADHAAR_NOT_LINKED' ? ['EmptyScreen', { reason: offerType }] : ['KycFailed'],
});
