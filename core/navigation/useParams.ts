import { useRoute } from '@react-navigation/native';
import type { RouteName, Routes } from './Routes';

/** The parameters that the screen of this route was opened with. */
export function useParams<Name extends RouteName>(_name: Name): Routes[Name] {
  // The route table guarantees that the screen of a name gets that name's parameters.
  return useRoute().params as Routes[Name];
}
