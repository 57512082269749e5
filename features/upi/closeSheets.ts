import { useRupayActivation } from '../card/rupay/useRupayActivation';
import { Forex } from '../transactions/foreign/Forex';
import { useCheckBalance } from './balance/useCheckBalance';
import { useUpiLite } from './lite/useUpiLite';
import { useUPINumberActivation } from './numbers/useUPINumberActivation';
import { usePinSetModal } from './pin/usePinSetModal';
import { useOpenDashboard } from './useOpenDashboard';

/**
 * They stand over every page: left open, they would cover the one to which a link or a notification leads. Whoever was
 * on the way to another page of UPI has turned back.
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
