import { useState } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import type { IdentifierType } from '../../../shared/launch/signIn/loginBody';
import { leaveFor } from '../leaveFor';
import { type SignInFailure, signIn } from './signIn';

const pageNames = { PIN: 'AppPinLogIn', FINGERPRINT: 'FingerPrintLogin' };

/**
 * Returns `submit`, which logs the customer in with the PIN or biometrics and opens the next page. If the login fails
 * and the customer stays on the page, `onFailure` is called. `showModal` is true after too many failed attempts.
 */
export function useSignIn(identifierType: IdentifierType, onFailure: (failure: SignInFailure) => void) {
  const pageName = pageNames[identifierType];
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  const [showModal, setShowModal] = useState(false);

  const submit = (secret: string) =>
    run(async () => {
      const outcome = await signIn({ pageName, identifierType, secret, isWaiting: navigation.isFocused });
      if (outcome === 'elsewhere') return () => {};
      if ('open' in outcome)
        return () =>
          outcome.open === 'MobileNumber'
            ? navigation.navigate('MobileNumber', { isLoggedOut: true })
            : leaveFor(outcome.open, navigation);
      if (outcome.failure === 'attemptsExceeded') setShowModal(true);
      onFailure(outcome.failure);
    });

  return { isBusy, submit, showModal, closeModal: () => setShowModal(false) };
}
