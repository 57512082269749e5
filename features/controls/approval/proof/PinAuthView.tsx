/*
 * Shows the PIN step of the login inside the approval sheet. The typed digits live in the shared
 * store, not in this view, so the store can clear them after a failed login and the cells empty
 * themselves.
 */
import { StyleSheet, View } from 'react-native';
import { UnderlineButton } from '../../../../ui/buttons/UnderlineButton';
import { CodeInput } from '../../../../ui/forms/CodeInput';
import { RoundIcon } from '../../../../ui/icons/RoundIcon';
import { DIMENSIONS } from '../../../../ui/theme/THEME';
import { LoaderAnimation } from '../../../../ui/VynLoader';
import { VynText } from '../../../../ui/VynText';
import { PurchaseHead } from '../sheet/PurchaseHead';
import { Logos } from './Logos';
import { useAuthHook } from './useAuthHook';

export function PinAuthView() {
  // There is no submit button: onPinEntered stores each change and starts the login at the fourth
  // digit. After '123' nothing is sent; '1234' sends the request and the loader takes the place of
  // the input.
  const { pinVerify, hidePassword, isAuthenticating, availableAuthMethods, onPinEntered, changeState } =
    useAuthHook();
  // The biometric button appears only if that method is available, and it clears a half-typed PIN
  // as it switches views.
  return (
    <View style={styles.column}>
      <PurchaseHead title="Verify your purchase" />
      {isAuthenticating ? (
        <LoaderAnimation width={96} height={96} />
      ) : (
        <>
          <RoundIcon name="lock" size={56} />
          <VynText>Enter 4 digit Quorvel App PIN</VynText>
          <View style={styles.cells}>
            <CodeInput
              label="App PIN"
              value={pinVerify}
              codeLength={4}
              onChange={onPinEntered}
              isMasked={hidePassword}
              autoFocus
            />
          </View>
          <UnderlineButton
            text={`${hidePassword ? 'Show' : 'Hide'} PIN`}
            onPress={() => changeState({ hidePassword: !hidePassword })}
          />
          {availableAuthMethods.includes('FINGERPRINT') && (
            <UnderlineButton
              text="Authenticate using biometric"
              onPress={() => changeState({ selectedAuthMethod: 'FINGERPRINT', pinVerify: '' })}
            />
          )}
        </>
      )}
      <Logos />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.m },
  cells: { width: 240 },
});
