import type { AnyQuery } from '../../core/requests/refetchQueries';

/**
 * All that changes when money comes in for the bill, goes out by the card, or becomes EMIs. Each query adds itself
 * where it is made: one whose code hasn't loaded has nothing that could be old.
 */
export const billQueries: AnyQuery[] = [];

/**
 * Queries that change with every purchase, payment and bill. While their data stays the same, the other `billQueries`
 * are up to date.
 */
export const firstBillQueries: AnyQuery[] = [];
