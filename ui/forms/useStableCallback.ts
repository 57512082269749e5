import { useCallback, useLayoutEffect, useRef } from 'react';

/**
 * Returns a function that never changes and always calls the latest `fn`. Needed for memoized components: they would
 * otherwise call an outdated `fn` with old form values.
 */
export function useStableCallback<Args extends unknown[]>(fn: ((...args: Args) => void) | undefined) {
  const newest = useRef(fn);
  useLayoutEffect(() => {
    newest.current = fn;
  });
  return useCallback((...args: Args) => newest.current?.(...args), []);
}
