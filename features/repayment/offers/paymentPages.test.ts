/*
 * Checks that `pageAfter` opens the success page only for a type with a next step.
 */
import { pageAfter } from './paymentPages';

// The last three rows each change one value of the first row, so each value alone is enough to
// open `RePaymentStatus`.
test.each([
  ['MAD_BALEMI', 'success', false, 'DownPaymentSuccessScreen'],
  ['STTL', 'success', false, 'DownPaymentSuccessScreen'],
  ['NORMAL_REP', 'success', false, 'RePaymentStatus'],
  ['STAB', 'success', false, 'RePaymentStatus'],
  // `DownPaymentSuccessScreen` says that the payment has arrived, so it only opens after successful payments.
  ['MAD_BALEMI', 'failed', false, 'RePaymentStatus'],
  ['MAD_BALEMI', 'pending', false, 'RePaymentStatus'],
  ['MAD_BALEMI', 'success', true, 'RePaymentStatus'],
] as const)(
  'after a repayment of type %s with the status %s (confirmed late: %p), the page %s opens',
  (repaymentType, state, isLate, page) => {
    expect(pageAfter({ payment: { state, additionalData: { repaymentType } }, isLate })).toBe(page);
  },
);
