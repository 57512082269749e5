const A_QUARTER_OF_AN_HOUR = 15 * 60_000;

/** Whether an order of that time can't be paid any more: the backend closes what nobody has paid by then. */
export const isClosed = (createdAt: number): boolean => Date.now() - createdAt > A_QUARTER_OF_AN_HOUR;
