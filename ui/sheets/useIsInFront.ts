import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useSyncExternalStore } from 'react';
import { useSessionExpiry } from '../../core/session/sessionExpiry';

/**
 * What a layer covers. "page": its own page, with which it leaves and comes back. "everyPage": whatever page is open.
 * "everySheet": all other layers, which give way to it.
 */
export type Reach = 'page' | 'everyPage' | 'everySheet';

/** Whether a layer may be seen now. */
export function useIsInFront(covers: Reach): boolean {
  const isSignInDue = useSessionExpiry((state) => state.isExpired);
  const isPageInFront = useIsPageInFront();
  if (covers === 'everySheet') return true;
  return !isSignInDue && (covers === 'everyPage' || isPageInFront);
}

/** What stands outside all navigators belongs to no page and is always in front. */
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
