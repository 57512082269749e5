import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

/**
 * Calls `goOn` when the page has been visible for `ms` milliseconds and `isDue` is true. If the customer opens another
 * page, the timer is cancelled. The timer restarts when the customer comes back.
 */
export function useFocusedTimeout(ms: number, goOn: () => void, isDue = true): void {
  const isFocused = useIsFocused();
  const newest = useRef(goOn);
  useEffect(() => {
    newest.current = goOn;
  });
  useEffect(() => {
    if (!isDue || !isFocused) return;
    const timer = setTimeout(() => newest.current(), ms);
    return () => clearTimeout(timer);
  }, [ms, isDue, isFocused]);
}
