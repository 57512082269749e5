import { getMoney } from '../../../ui/money/getMoney';
import type { PaymentState } from './paymentStateOf';

/** What became of a payment, in one line. */
export const outcomeTexts: Readonly<Record<PaymentState, string>> = {
  success: 'The payment is successfully credited to your Quorvel',
  pending: 'The payment is still pending',
  aborted: 'Your payment did not go through',
  failed: 'Your payment did not go through',
};

/** For somebody who may think of another payment by then. */
export const nameOfPayment = (amount: number | undefined): string => `${getMoney(amount)} for your card`;
