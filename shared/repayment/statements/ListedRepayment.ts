/** An earlier payment, as the list of them has it. */
export interface ListedRepayment {
  transactionToken: string;
  state?: string;
  /** "JUSPAY" when it was made in the app. */
  provider?: string;
  amount?: number;
}
