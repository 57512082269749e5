import { stringAt } from '../../core/helpers/lookups';
import { NavigationService } from '../../core/navigation/NavigationService';
import { useRupayActivation } from '../../shared/upi/rupay/useRupayActivation';
import { useUpiManagement } from '../../shared/upi/useUpiManagement';

/** Starts a UPI flow, such as the UPI setup. `processType` is the name of the flow. */
export function startEntrance(processType: string, data?: Record<string, unknown>): void {
  const list = stringAt('pendingListType', data);
  if (list === 'TRANSACTION' || list === 'MANDATE')
    useUpiManagement.getState().changeState({ pendingListType: list });
  useRupayActivation.getState().checkEligibility(processType, { navigation: new NavigationService() });
}
