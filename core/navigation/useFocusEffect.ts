import { useFocusEffect as usePlatformFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

/**
 * Runs `effect` each time the screen gets the focus, and the returned cleanup function when the screen loses the focus.
 * Unlike React Navigation's hook, a new `effect` function doesn't run until the next focus, so it needs no
 * `useCallback`.
 */
export function useFocusEffect(effect: () => (() => void) | undefined | void): void {
  const newest = useRef(effect);
  useEffect(() => {
    newest.current = effect;
  });
  usePlatformFocusEffect(useCallback(() => newest.current() ?? undefined, []));
}
