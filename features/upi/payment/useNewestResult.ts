import { useState } from 'react';
import { sounds } from '../../../platform/sounds';
import type { PaymentResult } from '../../../shared/upi/bridge/payments';
import { type OpenPayment, openPayments } from '../../../shared/upi/payment/openPayments';

/** A payment as it stands by now: one that was pending when its page opened is asked for, and the end shows there. */
export function useNewestResult<Result extends PaymentResult>(given: Result): Result {
  const [end, setEnd] = useState<PaymentResult>();
  const isOwn = ({ id }: OpenPayment) => id === given.openId;
  openPayments.use(isOwn);
  openPayments.useEnd(isOwn, (result, { id }) => {
    if (result.status === 'SUCCESS') sounds.play('upimogosmall');
    setEnd({ ...result, openId: id });
  });
  if (!end || end.openId !== given.openId) return given;
  return { ...given, reason: undefined, ...end, amount: given.amount ?? end.amount };
}
