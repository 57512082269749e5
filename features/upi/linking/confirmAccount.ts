import { EventLogger } from '../../../core/logging/EventLogger';
import { useQuorvelUpi } from '../../../shared/upi/useQuorvelUpi';

/** Confirms the selected account and opens the step that sets its UPI PIN. */
export function confirmAccount(): void {
  EventLogger.actionEvent({ pageName: 'AccountLinking', action: 'UPI_Account_Confirm' });
  useQuorvelUpi.getState().changeState({ setupUiState: 'PIN_SET' });
}
