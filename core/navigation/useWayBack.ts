import { isRouteName } from './navigate';
import type { RouteName } from './Routes';
import { useNavigation } from './useNavigation';

/**
 * Leaves the page for the one that it was opened for, also past those between: nobody shall come back to a payment that
 * is over. Without one it leads to `otherwise`, or to the page before.
 */
export function useWayBack(returnScreen: string | undefined, otherwise?: RouteName): () => true {
  const navigation = useNavigation();
  const target = isRouteName(returnScreen) ? returnScreen : otherwise;
  return () => {
    if (target) navigation.navigate(target);
    else navigation.goBack();
    return true;
  };
}
