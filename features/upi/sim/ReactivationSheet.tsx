import { toast } from '../../../platform/toast';
import { RupayActivation } from '../../../shared/card/rupay/RupayActivation';
import { getVpaAccounts } from '../../../shared/upi/bridge/linkedAccounts';
import { processTypes } from '../../../shared/upi/bridge/upiEnums';
import { useUpiManagement } from '../../../shared/upi/useUpiManagement';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { BottomLogo } from '../setup/BottomLogo';
import { SimProgress } from './SimProgress';
import { SimVerification } from './SimVerification';
import { useSimVerification } from './useSimVerification';

function close(): void {
  useUpiManagement.getState().changeState({ reactivationUiState: 'HIDDEN' });
  useSimVerification.getState().resetState();
}

/**
 * Ends the SIM verification. If the customer's earlier UPI ID works on this phone now, shows it in a toast. Otherwise
 * starts the UPI setup.
 */
function goOn(): void {
  const { isReactivated } = useSimVerification.getState();
  close();
  if (isReactivated)
    toast.show(`You can now use your UPI ID ${getVpaAccounts()[0]?.vpa} on this phone`, 'long');
  else RupayActivation.eventSubscriber.emitEvent(processTypes.SETUP);
}

/** Moves the customer's UPI from an earlier phone to this phone. */
export default function ReactivationSheet() {
  const isRunning = useUpiManagement((state) => state.reactivationUiState === 'SIM_VERIFICATION');
  const uiState = useSimVerification((state) => state.uiState);
  const isBusy = uiState === 'LOADING';
  if (!isRunning) return null;
  return (
    <>
      <Drawer
        isVisible={uiState !== 'DEFAULT'}
        closeModal={() => !isBusy && close()}
        isSwipeable={!isBusy}
        label="Use UPI on this phone"
      >
        <DrawerMarker />
        <SimProgress onExhausted={close} />
        <BottomLogo />
      </Drawer>
      <SimVerification onSuccess={goOn} />
    </>
  );
}
