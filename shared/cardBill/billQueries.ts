import type { AnyQuery } from '../../core/requests/refetchQueries';

/**
 * Queries whose data changes when the customer pays the bill, spends with the card or converts purchases to EMIs. Each
 * query adds itself in the file that creates it.
 */
export const billQueries: AnyQuery[] = [];

/**
 * Queries that change with every purchase, payment and bill. The app refetches them first. If their data is unchanged,
 * the other `billQueries` are up to date.
 */
export const firstBillQueries: AnyQuery[] = [];
