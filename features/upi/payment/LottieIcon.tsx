import type { PaymentResult } from '../../../shared/upi/bridge/payments';
import { StatusMark } from '../../../ui/icons/StatusMark';

/** Shows the payment status as an icon. A pending payment has a neutral icon. */
export function LottieIcon({ tranData }: { tranData: Pick<PaymentResult, 'status'> }) {
  const { status } = tranData;
  return <StatusMark isGood={status === 'PENDING' ? null : status === 'SUCCESS'} />;
}
