import { NavigationService } from '../../../core/navigation/NavigationService';
import { RupayActivation } from '../../card/rupay/RupayActivation';
import { OpenDashboardUtils } from '../openDashboard/OpenDashboardUtils';
import { useQuorvelUpi } from '../useQuorvelUpi';
import { useUpiManagement } from '../useUpiManagement';

/** Stores the current page as the page that UPI flows return to. */
export function returnHere(): void {
  const returnScreen = new NavigationService().currentRouteName ?? OpenDashboardUtils.getReturnScreen();
  useQuorvelUpi.getState().changeState({ returnScreen });
}

/** Starts a UPI flow. `processType` is one of `processTypes`. */
export function startUpiFlow(processType: string): void {
  returnHere();
  RupayActivation.eventSubscriber.emitEvent(processType);
}

/** Runs the action of a button in the UPI section. `id` is one of `dashboardActions`. */
export function runUpiAction(id: string): Promise<void> {
  returnHere();
  return useUpiManagement.getState().onActionButtonPress(id);
}
