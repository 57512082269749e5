import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import type { LocationProblem } from './LocationNotice';

/** Returns a function that locates the phone again. For pages that show a `LocationNotice`. */
export function useLocationRetry({ reason, city }: Partial<LocationProblem>): () => void {
  const navigation = useNavigation();
  useFocusEffect(() => {
    // The page explains the problem with the name of the city. If the city is missing, the city selection opens
    // instead.
    if (!city) return navigation.replace('SelectCity');
    analytics.event('Page_LocationNotServiceable', { reason, city });
    analytics.event('Onboarding_Status', { page: 'LocationNotServieable ' });
  });
  return () => {
    analytics.event('Action_LocationRetry');
    navigation.replace('SelectCity');
  };
}
