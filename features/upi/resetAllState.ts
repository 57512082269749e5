import { authSession } from '../../core/session/authSession';
import { removeVpaAccounts } from '../../shared/upi/bridge/sessionToken';
import { useAccountLinking } from '../../shared/upi/linking/useAccountLinking';
import { useQuorvelUpi } from '../../shared/upi/useQuorvelUpi';
import { useUpiManagement } from '../../shared/upi/useUpiManagement';
import { usePinSet } from './setup/usePinSet';
import { useSimVerification } from './sim/useSimVerification';

/** Resets all UPI flows. The next flow starts from the beginning and returns to the customer's home page. */
export function resetAllState(): void {
  useSimVerification.getState().resetState();
  useAccountLinking.getState().resetState();
  usePinSet.getState().resetState();
  useQuorvelUpi.getState().resetState();
  useUpiManagement.getState().resetState();
  removeVpaAccounts();
  // Refetches the UPI status for the home page, because resetting the UPI stores has cleared the status.
  if (authSession.sessionId) useUpiManagement.getState().fetchLatestUpiState();
}
