/*
 * Shows the content for the current setup step and logs each change of step. The step lives in
 * useQuorvelUpi, so a screen moves the setup on by changing setupUiState there. A value without a
 * screen, such as DEFAULT, leaves only the logos.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { getPermissions } from '../../../shared/upi/bridge/getPermissions';
import { useQuorvelUpi } from '../../../shared/upi/useQuorvelUpi';
import { AboveKeyboard } from '../../../ui/sheets/AboveKeyboard';
import { AccountLinkingScreen } from '../linking/AccountLinkingScreen';
import { SimStep } from '../sim/SimStep';
import { PermissionPanel } from '../status/PermissionPanel';
import { BottomLogo } from './BottomLogo';
import { PinSet } from './PinSet';

export function Setup({ leave }: { leave: () => void }) {
  const step = useQuorvelUpi((state) => state.setupUiState);
  // Subscribes once and returns the unsubscribe function as the cleanup. The listener hears of
  // every change in the store, so it compares the step with the one before.
  useEffect(
    () =>
      useQuorvelUpi.subscribe(({ setupUiState: pageName }, before) => {
        if (pageName !== before.setupUiState)
          EventLogger.pageEvent({ pageName, service: EventLogger.upiEventName, type: 'SETUP' });
      }),
    [],
  );
  return (
    <AboveKeyboard style={styles.fill}>
      <View style={styles.fill}>
        {step === 'NOPERMISSION' && <Permissions />}
        {step === 'SIM_VERIFICATION' && <SimStep leave={leave} />}
        {step === 'ACCOUNT_LINKING' && <AccountLinkingScreen />}
        {step === 'PIN_SET' && <PinSet onDone={leave} />}
      </View>
      <BottomLogo />
    </AboveKeyboard>
  );
}

function Permissions() {
  const { permissionModalState, changeState } = useQuorvelUpi();
  // With all permissions granted, the setup moves to the SIM verification. Otherwise the step
  // stays and only permissionModalState changes, which the panel receives.
  const ask = async () => {
    const { isAllGranted, statusModalState } = await getPermissions();
    changeState(
      isAllGranted ? { setupUiState: 'SIM_VERIFICATION' } : { permissionModalState: statusModalState },
    );
  };
  return <PermissionPanel permissionModalState={permissionModalState} callback={ask} />;
}

const styles = StyleSheet.create({ fill: { flex: 1, alignItems: 'center' } });
