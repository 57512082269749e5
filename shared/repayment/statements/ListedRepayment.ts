import type { PaymentState } from '../payment/paymentStateOf';

/** An earlier payment, as the list of them has it. */
export interface ListedRepayment {
  transactionToken: string;
  state: PaymentState;
  /** "JUSPAY" when it was made in the app. */
  provider?: string;
  amount?: number;
}
