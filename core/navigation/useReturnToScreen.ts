import { useRoute } from '@react-navigation/native';
import { isRouteName } from './navigate';
import type { RouteName } from './Routes';
import { useNavigation } from './useNavigation';

/**
 * Returns a function that goes back to `returnScreen`, or to `otherwise` if `returnScreen` isn't a valid route. The
 * pages above are closed, so that the customer can't return to a finished payment. If `otherwise` is missing too, or if
 * the customer is already on the target page, the function goes back one page.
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
