/*
 * Lets a returning customer log in by typing the app PIN. Digits go from `PinPad` into `usePin`,
 * which holds the PIN for `PinDots` to draw and is given `signIn.submit` to send it. `useSignIn`
 * supplies the busy state and the state of the dialog for too many attempts, and it reports other
 * failures to the callback here. That callback decides between keeping the PIN for another try and
 * clearing it with a shake.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { PHONE_IS_FULL } from '../../../shared/launch/signIn/phoneTokens';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { AttemptsExceededModal } from './AttemptsExceededModal';
import { PinDots } from './PinDots';
import { PinPad } from './PinPad';
import { SignInPage } from './SignInPage';
import type { SignInFailure } from './signIn';
import { PIN_LENGTH, usePin } from './usePin';
import { useSignIn } from './useSignIn';

/** Toasts for failed logins. After too many attempts, a dialog opens instead. */
const messages: Partial<Record<SignInFailure, string>> = {
  wrongSecret: 'Wrong Code, Not able to verify',
  unavailable: 'Service Unavailable',
  refused: 'Please try after some time',
  noAnswer: 'Error Occurred!',
  phoneFull: PHONE_IS_FULL,
};

export default function AppPinLogin() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  // Without page parameters this is false. `PinPad` then gets no `onBiometrics` and leaves an
  // empty place beside the 0.
  const fingerPrintEnabled = useParams('AppPinLogin')?.fingerPrintEnabled ?? false;
  const [passwordHide, setPasswordHide] = useState(true);
  // A counter, not a flag, because `PinDots` shakes when the number changes: two refusals in a row
  // go 0, 1, 2 and shake twice.
  const [refusals, setRefusals] = useState(0);

  const signIn = useSignIn('PIN', (failure) => {
    const message = messages[failure];
    // A failure that has no entry in `messages` shows no toast.
    if (message) toast.show(message, 'long');
    // Only a PIN that the backend has refused is cleared. After another failure, the PIN may be right, so the customer
    // can send it again.
    if (failure !== 'wrongSecret' && failure !== 'refused') return;
    // `entry` is declared further down because `usePin` needs `signIn.submit`. Reading it here
    // works as long as this callback runs after the render, not during the call to `useSignIn`.
    entry.clear();
    setRefusals(refusals + 1);
  });
  const entry = usePin(signIn.submit);
  // True while a complete PIN is still there and no check is running, for example after
  // `noAnswer`, which returns before the PIN is cleared. "Try again" then sends the same digits.
  const isKept = entry.pin.length === PIN_LENGTH && !signIn.isBusy;

  useFocusEffect(() => {
    analytics.event('Page_LoginAppPin');
    // Clears the PIN when the customer opens another page, because this page stays mounted in the background.
    return entry.clear;
  });

  const showHidePin = () => {
    // `passwordHide` still has the value from before the press, so true means that this press
    // reveals the PIN.
    analytics.event(passwordHide ? 'Action_ShowPin' : 'Action_HidePin');
    setPasswordHide(!passwordHide);
  };
  // Serves both the link for a forgotten PIN and the button in the dialog.
  const startAnew = () => navigation.navigate('MobileNumber', { mayReturnToPin: true });

  return (
    <SignInPage
      title="Welcome back"
      text="Enter your app PIN"
      isBusy={signIn.isBusy}
      footer={<UnderlineButton text="Forgot your PIN?" disabled={signIn.isBusy} onPress={startAnew} />}
    >
      <View style={styles.entry}>
        <PinDots
          pin={entry.pin}
          length={PIN_LENGTH}
          isHidden={passwordHide}
          isBusy={signIn.isBusy && isFocused}
          refusals={refusals}
        />
        <View style={styles.links}>
          <UnderlineButton
            text={passwordHide ? 'Show PIN' : 'Hide PIN'}
            fontSize="xxs"
            onPress={showHidePin}
          />
          {isKept && (
            <UnderlineButton text="Try again" fontSize="xxs" onPress={() => signIn.submit(entry.pin)} />
          )}
        </View>
      </View>
      <PinPad
        onDigit={entry.addDigit}
        onDelete={entry.removeDigit}
        disabled={signIn.isBusy || signIn.showModal}
        onBiometrics={fingerPrintEnabled ? () => navigation.navigate('FingerPrintLogin') : undefined}
      />
      <AttemptsExceededModal
        isVisible={signIn.showModal}
        onClose={signIn.closeModal}
        onVerifyNumber={startAnew}
      />
    </SignInPage>
  );
}

const styles = StyleSheet.create({
  entry: { alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  links: { flexDirection: 'row', gap: DIMENSIONS.SPACING.l },
});
