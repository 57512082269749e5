import { createGlobalState } from '../../core/records/createGlobalState';

interface SelectedTransactionData {
  transactionId: string | null;
  /**
   * All details of the purchase if it exceeded a limit of the card. For other purchases, only the reference number
   * `rrn`.
   */
  data: Record<string, unknown> | null;
}

/** Declined purchase that `ApproveFailedTransaction` or `VelocityDeclineTransaction` shows. */
export const SELECTED_TRANSACTION_DATA = createGlobalState<SelectedTransactionData>(() => ({
  transactionId: null,
  data: null,
}));
