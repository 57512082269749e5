import { sounds } from '../../../platform/sounds';
import type { PaymentResult } from '../../../shared/upi/bridge/payments';
import { type OpenPayment, openPayments, useLateEnds } from '../../../shared/upi/payment/openPayments';

/**
 * Returns the result of a payment. The status of a pending payment is fetched until the result is known.
 *
 * `isOverOthers` is true if the customer returns to the page below this page, where they could start the same payment
 * again. A successful payment is then stored, so that the app asks before a second payment.
 */
export function useNewestResult<Result extends PaymentResult>(given: Result, isOverOthers: boolean): Result {
  const end = useLateEnds((ends) => ends[given.openId ?? '']);
  const isOwn = ({ id }: OpenPayment) => id === given.openId;
  openPayments.use(isOwn);
  openPayments.useResult(isOwn, (result, item) => {
    if (result.status !== 'SUCCESS') return;
    sounds.play('upimogosmall');
    if (isOverOthers) openPayments.noteMade(item, result);
  });
  return end ? { ...given, reason: undefined, ...end, amount: given.amount ?? end.amount } : given;
}
