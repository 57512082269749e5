import type { PaymentState } from './paymentStateOf';

/** Payment of the card's bill, from the backend's list of earlier payments. */
export interface ListedRepayment {
  transactionToken: string;
  state: PaymentState;
  /** "JUSPAY" if the customer has paid in the app. Otherwise another provider, such as "BANK". */
  provider?: string;
  amount?: number;
}
