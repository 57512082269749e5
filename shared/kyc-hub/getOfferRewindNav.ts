import type { Routes } from '../../core/navigation/Routes';

/** What opens `OfferRewind` for an application that the KYC has sent back: the reason, and where it ends without an offer. */
export const getOfferRewindNav = (offerType?: string): NonNullable<Routes['OfferRewind']> => ({
  offerType,
  navObj: offerType === 'AADHAAR_NOT_LINKED' ? ['EmptyScreen', { reason: offerType }] : ['KycFailed'],
});
