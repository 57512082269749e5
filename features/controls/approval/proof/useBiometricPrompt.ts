import { useEffect, useRef } from 'react';
import { onceInForeground } from '../../../../platform/isInForeground';
import { stopRecognising } from '../../../../shared/launch/signIn/recogniseOwner';
import { VynAuth } from '../../../../shared/launch/signIn/VynAuth';
import { useAuthHook } from './useAuthHook';

const takePin = () => useAuthHook.getState().changeState({ selectedAuthMethod: 'PIN' });

/**
 * Asks for the finger or the face as the view shows, and each time the answer is called. A customer who can't or
 * won't goes on with the app's PIN. Nothing follows once the view is gone.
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
