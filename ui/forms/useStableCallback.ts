import { useCallback, useLayoutEffect, useRef } from 'react';

/**
 * A function that stays the same and always runs the newest `fn`. Fields that skip re-renders would otherwise
 * keep reporting to the form as it was when they were last drawn.
 */
export function useStableCallback<Args extends unknown[]>(fn: ((...args: Args) => void) | undefined) {
  const newest = useRef(fn);
  useLayoutEffect(() => {
    newest.current = fn;
  });
  return useCallback((...args: Args) => newest.current?.(...args), []);
}
