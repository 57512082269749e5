/*
 * Maps the state of an exclusive offer to the title that is shown for it. `activationTitle` is the
 * only way in, and gives a fallback title for states without an entry.
 */
import { exclusiveOfferState as states } from '../../../shared/nearby/exclusiveOfferState';

const offerActivationCTAText: Readonly<Record<string, string>> = {
  [states.EXCLUSIVE_OFFER_CONSTRUCT_GENERATED]: 'Activate Offer',
  [states.EXCLUSIVE_OFFER_ACTIVE]: 'Offer is activated',
  [states.ACTIVATED]: 'Offer is activated',
  [states.COUNT_EXCEEDED]: 'Offer activation count exceeded',
  [states.FAR_FROM_STORE]: 'You need to be present at store to avail this offer',
  [states.SIMILAR_OFFER_ACTIVATED]: 'Only 1 offer can be activated at a time',
  [states.EXPIRED]: 'Offer Expired',
  NO_OFFER_PRESENT: 'Offer Not Present',
};

/**
 * `Object.hasOwn` skips inherited members: a plain lookup of 'toString' would return a function
 * instead of a title.
 */
export const activationTitle = (state: string): string =>
  Object.hasOwn(offerActivationCTAText, state) ? offerActivationCTAText[state] : 'Offer not available';
