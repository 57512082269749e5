import { createGlobalState } from '../../core/records/createGlobalState';

interface SelectedTransactionData {
  transactionId: string | null;
  /** {rrn}, or the currency record of a velocity decline. */
  data: Record<string, unknown> | null;
}

/** The transaction that the approval screens open with. */
export const SELECTED_TRANSACTION_DATA = createGlobalState<SelectedTransactionData>(() => ({
  transactionId: null,
  data: null,
}));
