import { createRecord } from '../../core/records/createRecord';

interface ExclusiveAroundYouOffer {
  /** The customer's own instance of the shop's exclusive offer. */
  customerOfferId: string | null;
  /** What the backend said to the last activation. */
  activatedOfferData: Record<string, unknown> | null;
}

/** The exclusive offer that one page loads and another activates. */
export const exclusiveAroundYouOfferData = createRecord<ExclusiveAroundYouOffer>(() => ({
  customerOfferId: null,
  activatedOfferData: null,
}));
