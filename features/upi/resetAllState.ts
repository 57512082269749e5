import { authSession } from '../../core/session/authSession';
import { removeVpaAccounts } from '../../shared/upi/bridge/sessionToken';
import { useAccountLinking } from '../../shared/upi/linking/useAccountLinking';
import { useQuorvelUpi } from '../../shared/upi/useQuorvelUpi';
import { useUpiManagement } from '../../shared/upi/useUpiManagement';
import { usePinSet } from './setup/usePinSet';
import { useSimVerification } from './sim/useSimVerification';

/** Ends every UPI flow: the next one starts anew and leads back to the customer's home. */
export function resetAllState(): void {
  useSimVerification.getState().resetState();
  useAccountLinking.getState().resetState();
  usePinSet.getState().resetState();
  useQuorvelUpi.getState().resetState();
  useUpiManagement.getState().resetState();
  removeVpaAccounts();
  // The home shows what was just emptied.
  if (authSession.sessionId) useUpiManagement.getState().fetchLatestUpiState();
}
