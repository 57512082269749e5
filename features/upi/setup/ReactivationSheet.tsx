/*
 * Runs the SIM verification in a drawer, outside the setup screen. useUpiManagement decides
 * whether the drawer is open, while useSimVerification holds the progress of the verification.
 * Success leads through goOn to a toast or to the SETUP flow; running out of attempts just closes
 * the drawer.
 */
import { StyleSheet, View } from 'react-native';
import { toast } from '../../../platform/toast';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { VynText } from '../../../ui/VynText';
import { RupayActivation } from '../../card/rupay/RupayActivation';
import { getVpaAccounts } from '../bridge/linkedAccounts';
import { processTypes } from '../bridge/upiEnums';
import { useUpiManagement } from '../useUpiManagement';
import { BottomLogo } from './BottomLogo';
import { SimVerification } from './SimVerification';
import { useSimVerification } from './useSimVerification';

/**
 * Both stores must be reset. A SUCCESS left in useSimVerification would make the verification
 * report success as soon as the sheet opens again.
 */
function close(): void {
  useUpiManagement.getState().changeState({ reactivationUiState: 'HIDDEN' });
  useSimVerification.getState().resetState();
}

/** The UPI ID came back with the phone's binding, or the set-up goes on with the customer's bank. */
function goOn(): void {
  // Must be read before close, which resets the store that holds it.
  const { isReactivated } = useSimVerification.getState();
  close();
  if (isReactivated) toast.show(`${getVpaAccounts()[0]?.vpa} is ready on this phone`, 'long');
  else RupayActivation.eventSubscriber.emitEvent(processTypes.SETUP);
}

/** Brings the customer's UPI from an earlier phone to this one. */
export function ReactivationSheet() {
  const isVisible = useUpiManagement((state) => state.reactivationUiState === 'SIM_VERIFICATION');
  // While the verification is loading, the sheet can be neither swiped away nor closed, so the
  // customer can't drop a binding halfway.
  const isBusy = useSimVerification((state) => state.uiState === 'LOADING');
  return (
    <Drawer
      isVisible={isVisible}
      closeModal={() => !isBusy && close()}
      isSwipeable={!isBusy}
      label="Use UPI on this phone"
    >
      <DrawerMarker />
      <View style={styles.column}>
        <VynText size="m" fontStyle="bold" accessibilityRole="header">
          Use UPI on this phone
        </VynText>
        {isVisible && <SimVerification onlySimVerification onSuccess={goOn} onError={close} />}
      </View>
      <BottomLogo />
    </Drawer>
  );
}

const styles = StyleSheet.create({ column: { minHeight: 240, alignItems: 'center' } });
