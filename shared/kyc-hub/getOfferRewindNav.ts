import type { Routes } from '../../core/navigation/Routes';

/**
 * Returns the parameters of the page `OfferRewind`, for an application that was reset during the KYC. `navObj` is the
 * page that opens if there is no new offer.
 */
export const getOfferRewindNav = (offerType?: string): NonNullable<Routes['OfferRewind']> => ({
  offerType,
  navObj: offerType === 'AADHAAR_NOT_LINKED' ? ['EmptyScreen', { reason: offerType }] : ['KycFailed'],
});
