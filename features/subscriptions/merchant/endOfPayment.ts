import { errorNames } from '../../../core/errors/QuorvelError';
import type { PaymentCompletionResult } from '../../../shared/store/payment/PaymentFlow';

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
      title: 'We don’t know yet whether this is paid',
      text: 'The payment page was interrupted. Please look at your purchases before you pay again.',
      isOpen: true,
    };
  const { errorCode, errorMessage } = result.data;
  // The app's own dialog asks to sign in again. Money may have moved before the session ended.
  if (errorCode.includes(errorNames.SessionExpired)) return null;
  // Only the company's own refusal is written for customers.
  const isForCustomers = errorCode === errorNames.VelocityDeclined;
  return {
    title: 'Nothing was paid',
    text: isForCustomers ? errorMessage : 'We couldn’t start your payment. Please try again in a moment.',
    isOpen: false,
  };
}
