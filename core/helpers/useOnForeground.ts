import { useEffect, useRef } from 'react';
import { onForeground } from '../../platform/onForeground';

/** Calls each time the app comes back from behind another one, such as the system's settings. */
export function useOnForeground(onReturn: (awayMs: number) => void): void {
  const newest = useRef(onReturn);
  useEffect(() => {
    newest.current = onReturn;
  });
  useEffect(() => onForeground((awayMs) => newest.current(awayMs)), []);
}
