import { EventLogger } from '../../../core/logging/EventLogger';
import { useQuorvelUpi } from '../../../shared/upi/useQuorvelUpi';

/** The account is chosen; its UPI PIN comes next. */
export function confirmAccount(): void {
  EventLogger.actionEvent({ pageName: 'AccountLinking', action: 'UPI_Account_Confirm' });
  useQuorvelUpi.getState().changeState({ setupUiState: 'PIN_SET' });
}
