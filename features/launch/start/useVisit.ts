import { useRef, useState } from 'react';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { PHONE_ANSWERS_WITHIN } from '../../../core/storage/answerOfPhone';
import { shell } from '../../../platform/shell';
import type { Launch } from './Launch';

/**
 * Calls `launch.visit` each time the launch screen gets the focus. `isSlow` is true if the phone's storage hasn't
 * responded for some time. The launch continues when the storage responds.
 */
export function useVisit(launch: Launch) {
  const [isSlow, setIsSlow] = useState(false);
  const end = useRef(() => {});

  const begin = () => {
    end.current();
    setIsSlow(false);
    let timer: ReturnType<typeof setTimeout>;
    const count = () => {
      clearTimeout(timer);
      // Only starts the timer while the app is in the foreground. In the background, the phone may be locked, and its
      // storage only responds after the phone is unlocked.
      if (shell.appState() === 'active') timer = setTimeout(() => setIsSlow(true), PHONE_ANSWERS_WITHIN);
    };
    count();
    const ends = [shell.onAppState(count), launch.visit()];
    end.current = () => {
      clearTimeout(timer);
      for (const each of ends) each();
    };
  };
  useFocusEffect(() => {
    begin();
    return () => end.current();
  });

  return { isSlow, tryAgain: begin };
}
