import { useEffect, useRef } from 'react';
import { useNavigation } from '../../../../core/navigation/useNavigation';

/** Tells whether a late answer still concerns the page: another one can lie over it or have taken its place. */
export function useIsInFront(): () => boolean {
  const navigation = useNavigation();
  const isShown = useRef(false);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);
  return () => isShown.current && navigation.isFocused();
}
