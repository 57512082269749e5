import { eligibleTransactions } from './eligibleTransactions';
import { emiSummary } from './emiSummary';
import { emis } from './emis';

/** All that changes when a purchase or a bill becomes EMIs, or an EMI is closed. */
export const emiQueries = [emis, emiSummary, eligibleTransactions] as const;
