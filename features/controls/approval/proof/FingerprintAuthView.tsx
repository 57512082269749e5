/*
 * Shows the biometric step of the login inside the approval sheet. The prompt opens by itself once
 * the app is in the foreground, and success starts the login request. Cancelling or a failed
 * prompt selects the PIN in the shared store, which makes the parent swap this view for the PIN
 * view.
 */
import { StyleSheet, View } from 'react-native';
import { UnderlineButton } from '../../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../../ui/buttons/VynButton';
import { SensorIcon } from '../../../../ui/icons/SensorIcon';
import { DIMENSIONS } from '../../../../ui/theme/THEME';
import { LoaderAnimation } from '../../../../ui/VynLoader';
import { PurchaseHead } from '../sheet/PurchaseHead';
import { Logos } from './Logos';
import { useAuthHook } from './useAuthHook';
import { useBiometricPrompt } from './useBiometricPrompt';

export function FingerprintAuthView() {
  const { isAuthenticating, startAuth } = useAuthHook();
  const { prompt, takePin } = useBiometricPrompt(
    { title: 'Verify your purchase', cancelButton: 'Use app PIN' },
    startAuth,
  );

  // While the request runs, the loader replaces both buttons. If the login fails, the method stays
  // the same, so the buttons return and the prompt can be opened again.
  return (
    <View style={styles.column}>
      <PurchaseHead title="Verify your purchase" />
      {isAuthenticating ? (
        <LoaderAnimation width={96} height={96} />
      ) : (
        <>
          <SensorIcon size={56} strokeWidth={1.5} />
          <VynButton
            text="Use fingerprint or face"
            type={VynButtonTypes.ACTIVE}
            width={VynButtonWidthSize.LARGE}
            onPress={prompt}
          />
          <UnderlineButton text="Use app PIN" onPress={takePin} />
        </>
      )}
      <Logos />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.m },
});
