import { useCallback, useEffect, useRef } from 'react';

/**
 * Runs `fn` once nobody has called for it for some time, such as after somebody has stopped typing. A caller who leaves
 * the page before has changed their mind.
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
