import { NavigationService } from '../../../core/navigation/NavigationService';
import { RupayActivation } from '../../card/rupay/RupayActivation';
import { OpenDashboardUtils } from '../openDashboard/OpenDashboardUtils';
import { useQuorvelUpi } from '../useQuorvelUpi';
import { useUpiManagement } from '../useUpiManagement';

/** UPI's pages lead back to the page that stands now. */
export function returnHere(): void {
  const returnScreen = new NavigationService().currentRouteName ?? OpenDashboardUtils.getReturnScreen();
  useQuorvelUpi.getState().changeState({ returnScreen });
}

/** Starts the flow of a process type, by the way into UPI. */
export function startUpiFlow(processType: string): void {
  returnHere();
  RupayActivation.eventSubscriber.emitEvent(processType);
}

/** Runs what a button of the UPI home stands for. */
export function runUpiAction(id: string): Promise<void> {
  returnHere();
  return useUpiManagement.getState().onActionButtonPress(id);
}
