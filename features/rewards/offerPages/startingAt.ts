import type { Offer } from '../../../shared/rewards/offers/Offer';

/**
 * Rotates the list of offers, so that it starts with the selected offer. Returns an empty list if the selected offer
 * isn't in the list.
 */
export function startingAt(offers: readonly Offer[], chosenId: unknown): readonly Offer[] {
  if (chosenId === null) return offers;
  // Compares the ids without conversion, because the string "7" and the number 7 are different offers. If several
  // offers have the same id, the last one is used.
  const start = offers.findLastIndex(({ offerId }) => offerId === chosenId);
  return start < 0 ? [] : [...offers.slice(start), ...offers.slice(0, start)];
}
