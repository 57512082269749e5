import type { PaymentResult } from '../../../shared/upi/bridge/payments';
import { useUpiLite } from '../../../shared/upi/lite/useUpiLite';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { readAmount } from '../../../ui/money/moneyParts';

const MOST_BY_LITE = 500;

interface LiteNotificationProps {
  tranData: Pick<PaymentResult, 'amount'>;
  onOpen: () => void;
}

/** Offers UPI Lite after a small payment, because UPI Lite needs no PIN. */
export function LiteNotification({ tranData: { amount }, onOpen }: LiteNotificationProps) {
  const isOffered = useUpiLite((state) => state.upiLiteState === 'INACTIVE');
  // Returns null for an invalid amount too, because comparisons with NaN are always false.
  if (!isOffered || !amount || !(readAmount(amount) <= MOST_BY_LITE)) return null;
  return (
    <ActionRow
      icon="qr-code-scanner"
      title="Activate UPI Lite"
      text="PIN-free transactions below ₹500"
      onPress={() => {
        onOpen();
        useUpiLite.getState().startProcess();
      }}
    />
  );
}
