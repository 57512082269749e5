import { createRecord } from './createRecord';

interface SelectedTransactionData {
  transactionId: string | null;
  amount: number | string | null;
  category: string | null;
  dateTime: string | null;
  merchantName: string | null;
  /** {rrn}, or the currency record of a velocity decline. */
  data: Record<string, unknown> | null;
}

/** The transaction that the approval screens open with. */
export const SELECTED_TRANSACTION_DATA = createRecord<SelectedTransactionData>(() => ({
  transactionId: null,
  amount: null,
  category: null,
  dateTime: null,
  merchantName: null,
  data: null,
}));
