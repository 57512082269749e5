import { useRef, useState } from 'react';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { PHONE_ANSWERS_WITHIN } from '../../../core/storage/answerOfPhone';
import { shell } from '../../../platform/shell';
import type { Launch } from './Launch';

/**
 * One visit of the launch screen after the other. `isSlow`: somebody has looked at it for a while, because the phone
 * doesn't say what it keeps. The answer still counts when it comes.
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
      // For a message a phone starts the app behind its lock, and answers once that is open.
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
