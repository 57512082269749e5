import type { AppNavigation } from '../../core/navigation/AppNavigation';
import { NavigationService } from '../../core/navigation/NavigationService';
import { isRouteName } from '../../core/navigation/navigate';
import { OpenDashboardUtils } from './openDashboard/OpenDashboardUtils';
import { useQuorvelUpi } from './useQuorvelUpi';

/** Leaves the UPI pages and returns to the page where the customer opened them. */
export function returnFromUpi(navigation: Pick<AppNavigation, 'navigate'> = new NavigationService()): void {
  const { returnScreen } = useQuorvelUpi.getState();
  const isElsewhere = isRouteName(returnScreen) && returnScreen !== 'HomeScreen';
  // `returnScreen` is "HomeScreen" by default. Customers who use only UPI have another home page, which
  // `getReturnScreen` returns.
  navigation.navigate(isElsewhere ? returnScreen : OpenDashboardUtils.getReturnScreen());
}
