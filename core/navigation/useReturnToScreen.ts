import { useRoute } from '@react-navigation/native';
import { isRouteName } from './navigate';
import type { RouteName } from './Routes';
import { useNavigation } from './useNavigation';

/**
 * Leaves the page for the one that it was opened for, also past those between: nobody shall come back to a payment that
 * is over. Without one it leads to `otherwise`, or to the page before. To that one it leads as well where it was opened
 * over another page of its own route.
 */
export function useReturnToScreen(returnScreen: string | undefined, otherwise?: RouteName): () => true {
  const navigation = useNavigation();
  const { name } = useRoute();
  const target = isRouteName(returnScreen) ? returnScreen : otherwise;
  return () => {
    if (target && target !== name) navigation.navigate(target);
    else navigation.goBack();
    return true;
  };
}
