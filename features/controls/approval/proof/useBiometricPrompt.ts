import { useEffect, useRef } from 'react';
import { onceInForeground } from '../../../../platform/isInForeground';
import { stopRecognising } from '../../../../shared/launch/signIn/recogniseOwner';
import { VynAuth } from '../../../../shared/launch/signIn/VynAuth';
import { useAuthHook } from './useAuthHook';

const takePin = () => useAuthHook.getState().changeState({ selectedAuthMethod: 'PIN' });

/**
 * Opens the biometric prompt as soon as the app is in the foreground. The returned `prompt` opens it again. If the
 * customer cancels, the app PIN is used instead. `onProved` isn't called after the component has unmounted.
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
