import { Forex } from '../../shared/transactions/foreign/Forex';
import { useUpiLite } from '../../shared/upi/lite/useUpiLite';
import { usePinSetModal } from '../../shared/upi/pin/usePinSetModal';
import { useRupayActivation } from '../../shared/upi/rupay/useRupayActivation';
import { useCheckBalance } from '../../shared/upi/useCheckBalance';
import { useOpenDashboard } from '../../shared/upi/useOpenDashboard';
import { useUPINumberActivation } from '../../shared/upi/useUPINumberActivation';

/**
 * Closes all UPI sheets, because they would cover the page that a link or notification opens. Also cancels a UPI page
 * that is still loading.
 */
export function closeSheets(): void {
  useRupayActivation.getState().closeStatusModal();
  useOpenDashboard.getState().changeState({ modalState: 'HIDDEN' });
  useCheckBalance.getState().close();
  useUpiLite.getState().close();
  useUPINumberActivation.getState().close();
  // If the customer has to set a PIN before a payment, closing the PIN sheet also cancels the payment.
  usePinSetModal.getState().close();
  new Forex().eventSubscriber.emitEvent('close');
}
