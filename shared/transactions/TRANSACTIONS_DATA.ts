/*
 * Declares the shared record for transactions and the mini statement, both null at first.
 */
import { createRecord } from '../../core/records/createRecord';
import type { MiniStatement } from '../../core/records/MINI_STATEMENT_DATA';

export const TRANSACTIONS_DATA = createRecord(() => ({
  transactions: null as unknown,
  miniStatement: null as MiniStatement | null,
}));
