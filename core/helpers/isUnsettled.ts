/** The merchant has yet to collect the amount of such a transaction; until then the card only holds it. */
export const isUnsettled = (state: unknown): boolean => state === 'Pending' || state === 'Hold';
