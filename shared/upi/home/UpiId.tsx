import { EventLogger } from '../../../core/logging/EventLogger';
import { getUiUpiQrCode } from '../bridge/upiRunners';
import { useUpiManagement } from '../useUpiManagement';
import { ChipLink } from './ChipLink';
import { ChipText } from './ChipText';

/** Shows the customer's QR code on the SDK's page; a failure leaves them where they are. */
export function showQrCode(event: { pageName: string; action: string; option?: string }): void {
  getUiUpiQrCode().then(
    () => EventLogger.actionEvent(event),
    () => {},
  );
}

/** Under which UPI ID the customer is paid. */
export function UpiId({ profileMode = false }: { profileMode?: boolean }) {
  const upiId = useUpiManagement((state) => state.upiId);
  if (!upiId) return null;
  if (profileMode) return <ChipText label="UPI ID :" value={upiId} color="white" fontStyle="semiBold" />;
  return (
    <ChipLink
      label="UPI ID :"
      value={upiId}
      onPress={() => showQrCode({ pageName: 'PaymentHome', action: 'UPI_ID_Selected' })}
    />
  );
}
