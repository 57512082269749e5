import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import type { LocationProblem } from './LocationNotice';

/** Returns a function that locates the phone again. For pages that show a `LocationNotice`. */
export function useLocationRetry({ reason, city }: Partial<LocationProblem>): () => void {
  const navigation = useNavigation();
  useFocusEffect(() => {
    // Opens the city selection if the city is missing, because the page must show the name of the city.
    if (!city) return navigation.replace('SelectCity');
    analytics.event('Page_LocationNotServiceable', { reason, city });
    analytics.event('Onboarding_Status', { page: 'LocationNotServieable ' });
  });
  return () => {
    analytics.event('Action_LocationRetry');
    navigation.replace('SelectCity');
  };
}
