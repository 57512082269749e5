import { useRoute } from '@react-navigation/native';
import { isRouteName } from './navigate';
import type { RouteName } from './Routes';
import { useNavigation } from './useNavigation';

/**
 * Returns a function that closes the page and all pages above `returnScreen`, so that the customer can't go back to a
 * finished payment. Without a valid `returnScreen`, the function opens `otherwise`, or the previous page. It also opens
 * the previous page if `returnScreen` is the current route.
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
