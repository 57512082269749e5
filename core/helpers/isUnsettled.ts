/**
 * Returns true if the merchant hasn't collected the amount of a transaction yet. The amount is only blocked on the card
 * until then.
 */
export const isUnsettled = (state: unknown): boolean => state === 'Pending' || state === 'Hold';
