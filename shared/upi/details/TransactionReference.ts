/** By which a payment is found again. */
export interface TransactionReference {
  upiRequestId?: string;
  type?: string;
  /** "true": the customer began it. */
  selfInitiated?: string;
  transactionTimestamp?: string;
  /** Known where it is opened from a payment to a merchant, or to a person. */
  isP2MTransaction?: boolean;
}
