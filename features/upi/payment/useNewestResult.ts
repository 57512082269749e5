import { sounds } from '../../../platform/sounds';
import type { PaymentResult } from '../../../shared/upi/bridge/payments';
import { type OpenPayment, openPayments, useLateEnds } from '../../../shared/upi/payment/openPayments';

/** A payment as it stands by now: one that was pending when its page opened is asked for, and the end shows there. */
export function useNewestResult<Result extends PaymentResult>(given: Result): Result {
  const end = useLateEnds((ends) => ends[given.openId ?? '']);
  const isOwn = ({ id }: OpenPayment) => id === given.openId;
  openPayments.use(isOwn);
  openPayments.useEnd(isOwn, ({ status }) => {
    if (status === 'SUCCESS') sounds.play('upimogosmall');
  });
  return end ? { ...given, reason: undefined, ...end, amount: given.amount ?? end.amount } : given;
}
