import type { AppNavigation } from '../../core/navigation/AppNavigation';
import { NavigationService } from '../../core/navigation/NavigationService';
import { isRouteName } from '../../core/navigation/navigate';
import { OpenDashboardUtils } from './openDashboard/OpenDashboardUtils';
import { useQuorvelUpi } from './useQuorvelUpi';

/** Where the customer was before UPI's pages. */
export function returnFromUpi(navigation: Pick<AppNavigation, 'navigate'> = new NavigationService()): void {
  const { returnScreen } = useQuorvelUpi.getState();
  const isElsewhere = isRouteName(returnScreen) && returnScreen !== 'HomeScreen';
  // A flow that a notification started knows no other page, and not everybody has the home tab.
  navigation.navigate(isElsewhere ? returnScreen : OpenDashboardUtils.getReturnScreen());
}
