import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { StatusMark } from '../../../ui/icons/StatusMark';
import { THEME } from '../../../ui/theme/THEME';
import type { PaymentResult } from '../bridge/payments';

/** How the payment ended, at a glance: one that nobody knows yet looks neither good nor bad. */
export function LottieIcon({ tranData }: { tranData: Pick<PaymentResult, 'status'> }) {
  if (tranData.status !== 'PENDING') return <StatusMark isGood={tranData.status === 'SUCCESS'} />;
  return (
    <RoundIcon
      name="schedule"
      size={88}
      color={THEME.state_pending}
      backgroundColor={THEME.pl_bg_status_pending}
    />
  );
}
