const A_QUARTER_OF_AN_HOUR = 15 * 60_000;

/** Returns true if an unpaid order can't be paid any more. The backend closes unpaid orders after 15 minutes. */
export const isClosed = (createdAt: number): boolean => Date.now() - createdAt > A_QUARTER_OF_AN_HOUR;
