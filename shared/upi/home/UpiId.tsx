import { EventLogger } from '../../../core/logging/EventLogger';
import { getUiUpiQrCode } from '../bridge/upiRunners';
import { useUpiManagement } from '../useUpiManagement';
import { ChipLink } from './ChipLink';
import { ChipText } from './ChipText';

/** Opens the SDK's page with the customer's QR code. Does nothing if the page can't be opened. */
export function showQrCode(event: { pageName: string; action: string; option?: string }): void {
  getUiUpiQrCode().then(
    () => EventLogger.actionEvent(event),
    () => {},
  );
}

/** Shows the customer's UPI ID. Pressing the ID opens the QR code, except in `profileMode`. */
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
