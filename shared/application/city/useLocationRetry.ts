import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import type { LocationProblem } from './LocationNotice';

/** For the pages that show a `LocationNotice`: returns how to have the phone located again. */
export function useLocationRetry({ reason, city }: Partial<LocationProblem>): () => void {
  const navigation = useNavigation();
  useFocusEffect(() => {
    // Without a city there is nothing to explain.
    if (!city) return navigation.replace('SelectCity');
    analytics.event('Page_LocationNotServiceable', { reason, city });
    analytics.event('Onboarding_Status', { page: 'LocationNotServieable ' });
  });
  return () => {
    analytics.event('Action_LocationRetry');
    navigation.replace('SelectCity');
  };
}
