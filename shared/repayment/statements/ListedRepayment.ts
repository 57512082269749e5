import type { PaymentState } from '../payment/paymentStateOf';

/** Earlier payment towards the card's bill, as the backend lists it. */
export interface ListedRepayment {
  transactionToken: string;
  state: PaymentState;
  /** "JUSPAY" if the customer has paid in the app. Otherwise another provider, such as "BANK". */
  provider?: string;
  amount?: number;
}
