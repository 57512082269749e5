/*
 * Lets the customer consent to tokenising the card with biometrics. Pressing the button opens the
 * prompt, which is given `startTokenAuth` to send the consent. During the request a loader takes
 * the button's place, so it can't be pressed twice.
 */
import { StyleSheet, View } from 'react-native';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../../ui/buttons/VynButton';
import { Icon } from '../../../../ui/icons/Icon';
import { DIMENSIONS } from '../../../../ui/theme/THEME';
import { LoaderAnimation } from '../../../../ui/VynLoader';
import { useAuthHook } from '../proof/useAuthHook';
import { useBiometricPrompt } from '../proof/useBiometricPrompt';
import { ConsentTexts } from './ConsentTexts';
import { useTokenAuth } from './useTokenAuth';

export function TokenFingerPrintLogin() {
  // Selects this one field, so changes to other fields of the store don't render the component
  // again.
  const isAuthenticating = useAuthHook((state) => state.isAuthenticating);
  const { authFailed, startTokenAuth } = useTokenAuth();
  // `startTokenAuth` needs no PIN here, because its `secret` is optional and biometrics use the
  // one stored on the phone.
  const { prompt } = useBiometricPrompt(
    { title: 'Authenticate Tokenisation', cancelButton: 'Use App PIN' },
    startTokenAuth,
  );

  // Turns red after a failed answer and grey again on the next attempt, because `startTokenAuth`
  // resets `authFailed` first.
  const colour = authFailed ? '#FF5C5C' : '#999999';
  return (
    <View style={styles.column}>
      <View style={styles.icons}>
        <Icon name="fingerprint" size={64} strokeWidth={1.5} color={colour} />
        <Icon name="face" size={64} strokeWidth={1.5} color={colour} />
      </View>
      <ConsentTexts
        by="Fingerprint/FaceID"
        subtitle="Your chosen card will be tokenised and saved on the selected merchants. "
        hasFailed={authFailed}
      />
      {isAuthenticating ? (
        <LoaderAnimation width={120} height={120} />
      ) : (
        <VynButton
          text="Confirm"
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={prompt}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.m },
  icons: { flexDirection: 'row', gap: DIMENSIONS.SPACING.r },
});
