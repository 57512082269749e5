import { useEffect, useRef } from 'react';
import { onForeground } from '../../platform/onForeground';

/** Calls `onReturn` each time the app returns to the foreground, for example from the phone's settings. */
export function useOnForeground(onReturn: (awayMs: number) => void): void {
  const newest = useRef(onReturn);
  useEffect(() => {
    newest.current = onReturn;
  });
  useEffect(() => onForeground((awayMs) => newest.current(awayMs)), []);
}
