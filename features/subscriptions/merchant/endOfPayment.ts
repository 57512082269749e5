import type { PaymentCompletionResult } from '../../../shared/store/payment/PaymentFlow';
import { whyNotOrdered } from '../../../shared/store/payment/whyNotOrdered';

/** What to say of a payment that has led to no order that anybody could show. */
export interface PaymentNote {
  title: string;
  text: string;
  /** Nobody knows: who pays once more may pay twice. */
  isOpen: boolean;
}

/** Null where there is nothing to say. */
export function noteOf(result: PaymentCompletionResult): PaymentNote | null {
  if (result.status === 'CANCEL')
    return { title: 'Payment cancelled', text: 'Nothing was paid.', isOpen: false };
  if (result.errorType !== 'API_ERROR')
    return {
      title: 'We’re checking your payment',
      text: 'Please check My Purchases before you pay again.',
      isOpen: true,
    };
  const text = whyNotOrdered(result.data);
  // After the end of a session the app's own dialog asks to sign in again.
  return text ? { title: 'Nothing was paid', text, isOpen: false } : null;
}
