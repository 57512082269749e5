import { useRoute } from '@react-navigation/native';
import type { RouteName, Routes } from './Routes';

/**
 * The parameters that the screen of this route was opened with. A message of the backend can hand it others, without
 * those that it needs: a page that messages open asks for one of these, not whether there are any.
 */
export function useParams<Name extends RouteName>(_name: Name): Routes[Name] {
  // The route table guarantees that the screen of a name gets that name's parameters.
  return useRoute().params as Routes[Name];
}
