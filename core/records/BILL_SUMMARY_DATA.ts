import { type Cell, createRecord } from './createRecord';

export interface BillLastStatus {
  /** Total and minimum amount due. */
  billedSummary?: { tad?: number; mad?: number };
  [detail: string]: unknown;
}

export const BILL_SUMMARY_DATA = createRecord(() => ({
  billSummary: [null] as Cell<Record<string, unknown> | null>,
  billLastStatus: [null] as Cell<BillLastStatus | null>,
}));
