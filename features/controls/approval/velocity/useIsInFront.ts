import { useEffect, useRef } from 'react';
import { useNavigation } from '../../../../core/navigation/useNavigation';

/**
 * Returns a function that returns true while this page is visible. Call the returned function when a response arrives,
 * because the customer may have opened another page meanwhile.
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
