import type { PaymentResult } from '../../../shared/upi/bridge/payments';
import { StatusMark } from '../../../ui/icons/StatusMark';

/** How the payment ended, at a glance: one that nobody knows yet looks neither good nor bad. */
export function LottieIcon({ tranData }: { tranData: Pick<PaymentResult, 'status'> }) {
  const { status } = tranData;
  return <StatusMark isGood={status === 'PENDING' ? null : status === 'SUCCESS'} />;
}
