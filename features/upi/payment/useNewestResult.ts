import { sounds } from '../../../platform/sounds';
import type { PaymentResult } from '../../../shared/upi/bridge/payments';
import { type OpenPayment, openPayments, useLateEnds } from '../../../shared/upi/payment/openPayments';

/**
 * Returns the latest result of a payment. Fetches the status of a pending payment until the result is final.
 *
 * `isOverOthers` is true if the page below this page can start the same payment again. A successful payment is then
 * stored, so that the app warns the customer before they pay a second time.
 */
export function useNewestResult<Result extends PaymentResult>(given: Result, isOverOthers: boolean): Result {
  const end = useLateEnds((ends) => ends[given.openId ?? '']);
  const isOwn = ({ id }: OpenPayment) => id === given.openId;
  openPayments.useData(isOwn);
  openPayments.useResult(isOwn, (result, item) => {
    if (result.status !== 'SUCCESS') return;
    sounds.play('upimogosmall');
    if (isOverOthers) openPayments.noteMade(item, result);
  });
  return end ? { ...given, reason: undefined, ...end, amount: given.amount ?? end.amount } : given;
}
