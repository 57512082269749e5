import { authSession } from '../../core/session/authSession';
import { removeVpaAccounts } from './bridge/sessionToken';
import { useQuorvelUpi } from './useQuorvelUpi';
import { useUpiManagement } from './useUpiManagement';

/** Ends every UPI flow: the next one starts anew and leads back to the customer's home. */
export function resetAllState(): void {
  useQuorvelUpi.getState().resetState();
  useUpiManagement.getState().resetState();
  removeVpaAccounts();
  // The home shows what was just emptied.
  if (authSession.sessionId) useUpiManagement.getState().fetchLatestUpiState();
}
