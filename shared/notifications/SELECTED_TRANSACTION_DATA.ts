import { createRecord } from '../../core/records/createRecord';

interface SelectedTransactionData {
  transactionId: string | null;
  /** {rrn}, or the currency record of a velocity decline. */
  data: Record<string, unknown> | null;
}

/** The transaction that the approval screens open with. */
export const SELECTED_TRANSACTION_DATA = createRecord<SelectedTransactionData>(() => ({
  transactionId: null,
  data: null,
}));
