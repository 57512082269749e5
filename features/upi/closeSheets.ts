import { Forex } from '../../shared/transactions/foreign/Forex';
import { useUpiLite } from '../../shared/upi/lite/useUpiLite';
import { usePinSetModal } from '../../shared/upi/pin/usePinSetModal';
import { useRupayActivation } from '../../shared/upi/rupay/useRupayActivation';
import { useCheckBalance } from '../../shared/upi/useCheckBalance';
import { useOpenDashboard } from '../../shared/upi/useOpenDashboard';
import { useUPINumberActivation } from '../../shared/upi/useUPINumberActivation';

/**
 * They stand over every page: left open, they would cover the one to which a link or a notification leads. A customer
 * who was on the way to another page of UPI has turned back.
 */
export function closeSheets(): void {
  useRupayActivation.getState().closeStatusModal();
  useOpenDashboard.getState().changeState({ modalState: 'HIDDEN' });
  useCheckBalance.getState().close();
  useUpiLite.getState().close();
  useUPINumberActivation.getState().close();
  // Set there, it would send the payment that waits for it.
  usePinSetModal.getState().close();
  new Forex().eventSubscriber.emitEvent('close');
}
