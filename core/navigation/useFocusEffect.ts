import { useFocusEffect as usePlatformFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

/**
 * Runs `effect` each time the screen gains focus and what it returns when focus is lost. The newest
 * `effect` runs; a re-render in between runs nothing.
 */
export function useFocusEffect(effect: () => (() => void) | undefined | void): void {
  const newest = useRef(effect);
  useEffect(() => {
    newest.current = effect;
  });
  usePlatformFocusEffect(useCallback(() => newest.current() ?? undefined, []));
}
