import { createQuorvelError } from '../errors/errorFactory';
import { errorNames, type QuorvelError, type Service } from '../errors/QuorvelError';
import { createSessionStore } from '../stores/createSessionStore';
import { authSession } from './authSession';

/** True while the dialog that asks the customer to log in again is open. */
export const useSessionExpiry = createSessionStore(() => ({ isExpired: false }));

export const showSessionExpired = (): void => useSessionExpiry.setState({ isExpired: true });

/**
 * Handles a response that reports an expired session: opens the dialog that asks the customer to log in again, and
 * returns the error for the request.
 *
 * `sentIn` is the session id when the request was sent, or null without a login. If the customer has logged in again
 * since, the dialog stays closed and the request fails with a normal error.
 */
export function expireSession(endPoint: string, sentIn: string | null, service?: Service): QuorvelError {
  const { sessionId } = authSession;
  if (sentIn && sessionId && sentIn !== sessionId)
    return createQuorvelError(
      `The request belongs to an earlier session: ${endPoint}`,
      service,
      errorNames.APIFailed,
    );
  if (sentIn && sessionId) showSessionExpired();
  return createQuorvelError(`Session expired in ${endPoint}`, service, errorNames.SessionExpired);
}
