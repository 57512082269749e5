import { useRef, useState } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { SecuredStore } from '../../../core/storage/SecuredStore';
import type { IdentifierType } from '../../../shared/launch/signIn/loginBody';
import type { TokenObject } from '../../../shared/launch/signIn/TokenObject';
import { leaveFor } from '../leaveFor';
import { type SignInFailure, signIn } from './signIn';

const pageNames = { PIN: 'AppPinLogIn', FINGERPRINT: 'FingerPrintLogin' };

async function readTokens(pageName: string): Promise<TokenObject | null> {
  try {
    return await SecuredStore.get<TokenObject>('TOKEN_OBJECT');
  } catch (error) {
    EventLogger.errorEvent({ pageName, methodName: 'get', error });
    sendErrorToFirebase(`Error in get in ${pageName}, ${error}`);
    return null;
  }
}

/**
 * What the pages for the PIN and for biometrics share: one attempt at a time with the phone's token, and where
 * it leads. `onFailure` hears why the customer stays; too many attempts have a dialog of their own.
 */
export function useSignIn(identifierType: IdentifierType, onFailure: (failure: SignInFailure) => void) {
  const pageName = pageNames[identifierType];
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  const [showModal, setShowModal] = useState(false);
  const reading = useRef<Promise<TokenObject | null>>(undefined);

  const read = () => {
    reading.current = readTokens(pageName);
    return reading.current;
  };
  /** Read before it is needed. A store that failed is asked once more. */
  const getTokens = async () => (await reading.current) ?? read();
  useFocusEffect(() => void read());

  const submit = (secret: string) =>
    run(async () => {
      const tokens = await getTokens();
      const outcome = tokens
        ? await signIn({ pageName, identifierType, secret, tokens, isWaiting: navigation.isFocused })
        : ({ failure: 'refused' } as const);
      if (outcome === 'elsewhere') return () => {};
      if ('open' in outcome) return () => leaveFor(outcome.open, navigation);
      if (outcome.failure === 'attemptsExceeded') setShowModal(true);
      onFailure(outcome.failure);
    });

  return { isBusy, getTokens, submit, showModal, closeModal: () => setShowModal(false) };
}
