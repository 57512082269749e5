import type { Offer } from '../../../shared/rewards/offers/Offer';

/** The offers from the chosen one on, and after them those before it. None where it isn't among them. */
export function startingAt(offers: readonly Offer[], chosenId: unknown): readonly Offer[] {
  if (chosenId === null) return offers;
  // A text never names an offer whose id is a number. Of several with the same id the last one counts.
  const start = offers.findLastIndex(({ offerId }) => offerId === chosenId);
  return start < 0 ? [] : [...offers.slice(start), ...offers.slice(0, start)];
}
