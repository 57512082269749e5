import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import { onceInForeground } from '../../../platform/isInForeground';
import { toast } from '../../../platform/toast';
import { chosenLogOut } from '../../../shared/launch/signIn/chosenLogOut';
import { PHONE_IS_FULL, phoneTokens } from '../../../shared/launch/signIn/phoneTokens';
import { stopRecognising } from '../../../shared/launch/signIn/recogniseOwner';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { SensorIcon } from '../../../ui/icons/SensorIcon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { LoaderAnimation } from '../../../ui/VynLoader';
import { logUnreadTokens } from '../stepLogs';
import { AttemptsExceededModal } from './AttemptsExceededModal';
import { authenticateFingerPrint } from './authenticateFingerPrint';
import { SignInPage } from './SignInPage';
import type { SignInFailure } from './signIn';
import { useSignIn } from './useSignIn';

/** Toasts for failed logins. After too many attempts, a dialog opens instead. */
const messages: Partial<Record<SignInFailure, string>> = {
  wrongSecret: 'Error. Log in with your app PIN',
  unavailable: 'Service Unavailable',
  refused: 'Please try after some time',
  noAnswer: 'Service Unavailable',
  phoneFull: PHONE_IS_FULL,
};

/** Returns the secret for a login with biometrics. Null or undefined if the customer can only log in with the PIN. */
const readSecret = async () =>
  (await phoneTokens.read().catch((error) => logUnreadTokens('FingerPrintLogin', error)))?.fingerPrintPin;

/** Page on which a returning customer logs in with biometrics. They can always choose the PIN instead. */
export default function FingerPrintLogin() {
  const navigation = useNavigation();
  const [errorMessageBioMetric, setErrorMessageBioMetric] = useState<string | null>(null);
  const isPrompting = useRef(false);

  const openPin = (fingerPrintEnabled: boolean) => navigation.navigate('AppPinLogin', { fingerPrintEnabled });
  const { isBusy, submit, showModal, closeModal } = useSignIn('FINGERPRINT', (failure) => {
    const message = messages[failure];
    if (message) toast.show(message, 'long');
    if (failure === 'wrongSecret') navigation.whenFocused(() => openPin(true));
  });

  const prompt = async () => {
    if (isPrompting.current || isBusy) return;
    isPrompting.current = true;
    try {
      const secret = await readSecret();
      if (!secret || !navigation.isFocused()) return;
      setErrorMessageBioMetric(null);
      const outcome = await authenticateFingerPrint(setErrorMessageBioMetric);
      // Ignores the result if the customer has left the page. Leaving the page cancels the biometric prompt, and a
      // cancelled prompt would open the page for the PIN.
      if (!navigation.isFocused() || outcome === 'notRecognised') return;
      if (outcome === 'recognised') submit(secret);
      else {
        setErrorMessageBioMetric(outcome.message);
        openPin(outcome.fingerPrintEnabled);
      }
    } finally {
      isPrompting.current = false;
    }
  };

  /**
   * Shows the biometric prompt again. If the phone has stored no secret for logins with biometrics, opens the page for
   * the PIN instead.
   */
  const promptAgain = async () => {
    if (await readSecret()) prompt();
    else openPin(false);
  };

  useFocusEffect(() => {
    analytics.event('Page_LoginFingerPrint');
    const stopWaiting = chosenLogOut.take() ? undefined : onceInForeground(prompt);
    return () => {
      stopWaiting?.();
      stopRecognising();
    };
  });

  return (
    <SignInPage
      title="Welcome back"
      text="Confirm that it’s you"
      isBusy={isBusy}
      footer={
        <>
          <VynButton
            text="Use fingerprint or face"
            type={isBusy ? VynButtonTypes.INACTIVE : VynButtonTypes.ACTIVE}
            onPress={promptAgain}
          />
          <UnderlineButton text="Use app PIN" disabled={isBusy} onPress={() => openPin(true)} />
        </>
      }
    >
      <View style={styles.middle}>
        {isBusy ? (
          <LoaderAnimation width={120} height={120} />
        ) : (
          <View style={styles.sensor}>
            <SensorIcon size={64} strokeWidth={1.5} />
          </View>
        )}
        <AnnouncedText color="error" style={styles.error}>
          {errorMessageBioMetric ?? ''}
        </AnnouncedText>
      </View>
      <AttemptsExceededModal
        isVisible={showModal}
        onClose={closeModal}
        onVerifyNumber={() => navigation.navigate('MobileNumber', { mayReturnToPin: true })}
      />
    </SignInPage>
  );
}

const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.l },
  sensor: {
    width: 120,
    height: 120,
    borderRadius: 60,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: THEME.bg_blue_tint,
  },
  error: { minHeight: 20 },
});
