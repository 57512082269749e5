import { eligibleTransactions } from './eligibleTransactions';
import { emiSummary } from './emiSummary';
import { emis } from './emis';

/** Queries to refetch after a conversion to EMIs or a foreclosure. */
export const emiQueries = [emis, emiSummary, eligibleTransactions] as const;
