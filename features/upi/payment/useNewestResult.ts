import { sounds } from '../../../platform/sounds';
import type { PaymentResult } from '../../../shared/upi/bridge/payments';
import { type OpenPayment, openPayments, useLateEnds } from '../../../shared/upi/payment/openPayments';

/**
 * A payment as it stands by now: one that was pending when its page opened is asked for, and the end shows there.
 * `isOverOthers`: the same may be about to be paid on the page below.
 */
export function useNewestResult<Result extends PaymentResult>(given: Result, isOverOthers: boolean): Result {
  const end = useLateEnds((ends) => ends[given.openId ?? '']);
  const isOwn = ({ id }: OpenPayment) => id === given.openId;
  openPayments.use(isOwn);
  openPayments.useEnd(isOwn, (result, item) => {
    if (result.status !== 'SUCCESS') return;
    sounds.play('upimogosmall');
    if (isOverOthers) openPayments.noteMade(item, result);
  });
  return end ? { ...given, reason: undefined, ...end, amount: given.amount ?? end.amount } : given;
}
