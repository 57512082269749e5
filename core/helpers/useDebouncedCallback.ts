import { useCallback, useEffect, useRef } from 'react';

/**
 * Debounces `fn`: calls `fn` when `wait` hasn't been called for `ms` milliseconds, for example after the customer has
 * stopped typing. The call is cancelled when the component unmounts.
 */
export function useDebouncedCallback(ms: number, fn: () => void): { wait: () => void; cancel: () => void } {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const newest = useRef(fn);
  useEffect(() => {
    newest.current = fn;
  });
  const cancel = useCallback(() => clearTimeout(timer.current), []);
  const wait = useCallback(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => newest.current(), ms);
  }, [ms]);
  useEffect(() => cancel, [cancel]);
  return { wait, cancel };
}
