import type { PaymentCompletionResult } from '../../../shared/store/payment/PaymentFlow';
import { whyNotOrdered } from '../../../shared/store/payment/whyNotOrdered';

/** Message to show after a payment if there is no order page to open. */
export interface PaymentNote {
  title: string;
  text: string;
  /** True if the result is unknown. Paying again could charge the customer twice. */
  isOpen: boolean;
}

/** Returns the message for a payment result. Null if there is nothing to show. */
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
  // `text` is undefined if the session has expired, because the app then shows its own dialog.
  return text ? { title: 'Nothing was paid', text, isOpen: false } : null;
}
