import type { AnyQuery } from '../../core/requests/refetchQueries';

/**
 * Queries whose data changes when the customer pays the bill, uses the card or converts a purchase to EMIs. Each query
 * is added in the file that creates it.
 */
export const billQueries: AnyQuery[] = [];

/**
 * Queries that change with every purchase, payment and bill. They are refetched first: if their data is unchanged, the
 * other `billQueries` don't need a refetch.
 */
export const firstBillQueries: AnyQuery[] = [];
