/**
 * Returns true if the merchant hasn't collected the amount of a transaction yet. Until then, the amount is blocked on
 * the card, but not debited.
 */
export const isUnsettled = (state: unknown): boolean => state === 'Pending' || state === 'Hold';
