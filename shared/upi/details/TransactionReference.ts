/** Data that identifies a UPI transaction when its details are fetched. */
export interface TransactionReference {
  upiRequestId?: string;
  type?: string;
  /** "true" if the customer started the transaction. */
  selfInitiated?: string;
  transactionTimestamp?: string;
  /** True for a payment to a merchant, false for a payment to a person. Undefined if the caller doesn't know. */
  isP2MTransaction?: boolean;
}
