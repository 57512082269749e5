import { getMoney } from '../../../ui/money/getMoney';
import type { PaymentState } from '../../cardBill/paymentStateOf';

export const outcomeTexts: Readonly<Record<PaymentState, string>> = {
  success: 'The payment is successfully credited to your Quorvel',
  pending: 'The payment is still pending',
  aborted: 'The payment did not go through',
  failed: 'The payment did not go through',
};

/**
 * Returns a name for a payment, such as "Your bill payment of ₹ 625.00". Toasts and questions use the name, because
 * they can appear long after the payment.
 */
export const nameOfPayment = (amount: number | undefined): string =>
  `Your bill payment of ${getMoney(amount)}`;
