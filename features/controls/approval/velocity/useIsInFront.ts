import { useEffect, useRef } from 'react';
import { useNavigation } from '../../../../core/navigation/useNavigation';

/**
 * Returns a function that checks whether the page is still visible. Call it when a response arrives, because another
 * page may have opened meanwhile.
 */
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
