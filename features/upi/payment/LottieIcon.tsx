import { StatusMark } from '../../../ui/icons/StatusMark';
import type { PaymentResult } from '../bridge/payments';

/** How the payment ended, at a glance: one that nobody knows yet looks neither good nor bad. */
export function LottieIcon({ tranData }: { tranData: Pick<PaymentResult, 'status'> }) {
  const { status } = tranData;
  return <StatusMark isGood={status === 'PENDING' ? null : status === 'SUCCESS'} />;
}
