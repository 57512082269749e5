import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useSyncExternalStore } from 'react';
import { useSessionExpiry } from '../../core/session/sessionExpiry';

/**
 * Pages on which a layer is visible. "page": only its own page. "everyPage": all pages. "everySheet": all pages, and
 * other layers are hidden meanwhile.
 */
export type Reach = 'page' | 'everyPage' | 'everySheet';

/** Returns true if no other page and no session expired dialog hides the layer. */
export function useIsInFront(covers: Reach): boolean {
  const isSignInDue = useSessionExpiry((state) => state.isExpired);
  const isPageInFront = useIsPageInFront();
  if (covers === 'everySheet') return true;
  return !isSignInDue && (covers === 'everyPage' || isPageInFront);
}

/**
 * Returns true if the page that contains the component is focused. Always true outside of navigators, because the
 * component belongs to no page then.
 */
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
