import { useRoute } from '@react-navigation/native';
import type { RouteName, Routes } from './Routes';

/**
 * Returns the parameters of the current screen. If push notifications or other messages of the backend can open the
 * page, check each parameter that you need, because a message can leave out required parameters.
 */
export function useParams<Name extends RouteName>(_name: Name): Routes[Name] {
  // This cast is safe, because the route table assigns each route name to the screen with these parameters.
  return useRoute().params as Routes[Name];
}
