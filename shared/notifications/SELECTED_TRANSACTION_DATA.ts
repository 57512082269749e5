import { createGlobalState } from '../../core/records/createGlobalState';

interface SelectedTransactionData {
  transactionId: string | null;
  /** Details of a purchase that was declined because of a velocity limit, or `{ rrn }` for other purchases. */
  data: Record<string, unknown> | null;
}

/** Declined transaction that the approval pages show. */
export const SELECTED_TRANSACTION_DATA = createGlobalState<SelectedTransactionData>(() => ({
  transactionId: null,
  data: null,
}));
