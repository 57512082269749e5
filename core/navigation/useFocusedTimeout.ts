import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

/**
 * Leads on by itself, some time after the page shows, or after `isDue`. A customer who has opened another page
 * meanwhile stays there; back on this one, the time begins anew.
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
