import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useSyncExternalStore } from 'react';
import { useSessionExpiry } from '../../core/session/sessionExpiry';

/**
 * Defines where a dialog or sheet is visible. "page": only on the page that contains it. "everyPage": on all pages.
 * "everySheet": like "everyPage", but also after the session has expired. Only the session expired dialog uses
 * "everySheet".
 */
export type Reach = 'page' | 'everyPage' | 'everySheet';

/**
 * Returns true if a sheet or dialog may be visible now. `covers` defines on which pages it can appear. While the
 * session expired dialog is open, all other sheets and dialogs are hidden.
 */
export function useIsInFront(covers: Reach): boolean {
  const isSignInDue = useSessionExpiry((state) => state.isExpired);
  const isPageInFront = useIsPageInFront();
  if (covers === 'everySheet') return true;
  return !isSignInDue && (covers === 'everyPage' || isPageInFront);
}

/** Returns true if the page that contains the component is focused. Components outside of all pages always get true. */
function useIsPageInFront(): boolean {
  const page = use(NavigationContext);
  const subscribe = useCallback(
    (onChange: () => void) => {
      const stops = [page?.addListener('focus', onChange), page?.addListener('blur', onChange)];
      return () => {
        for (const stop of stops) stop?.();
      };
    },
    [page],
  );
  return useSyncExternalStore(subscribe, () => page?.isFocused() ?? true);
}
