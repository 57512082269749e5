import type { PaymentState } from '../payment/paymentStateOf';

/** Payment in the list of earlier payments. */
export interface ListedRepayment {
  transactionToken: string;
  state: PaymentState;
  /** "JUSPAY" if the payment was made in the app. */
  provider?: string;
  amount?: number;
}
