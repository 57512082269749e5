import { useEffect, useRef } from 'react';
import { onceInForeground } from '../../../../platform/isInForeground';
import { stopRecognising } from '../../../../shared/launch/signIn/recogniseOwner';
import { VynAuth } from '../../../../shared/launch/signIn/VynAuth';
import { useAuthHook } from './useAuthHook';

const takePin = () => useAuthHook.getState().changeState({ selectedAuthMethod: 'PIN' });

/**
 * Opens the biometric prompt as soon as the app is in the foreground. If the customer cancels, they can enter the app
 * PIN instead. Call the returned `prompt` to open the biometric prompt again.
 */
export function useBiometricPrompt(texts: { title: string; cancelButton: string }, onProved: () => void) {
  const isShown = useRef(false);
  const prompt = async () => {
    try {
      await VynAuth.triggerBiometric(texts);
      if (isShown.current) onProved();
    } catch {
      if (isShown.current) takePin();
    }
  };

  const first = useRef(prompt);
  useEffect(() => {
    isShown.current = true;
    const stopWaiting = onceInForeground(() => first.current());
    return () => {
      isShown.current = false;
      stopWaiting();
      stopRecognising();
    };
  }, []);
  return { prompt, takePin };
}
