import { createQuorvelError } from '../errors/errorFactory';
import { errorNames, type QuorvelError, type Service } from '../errors/QuorvelError';
import { createSessionStore } from '../stores/createSessionStore';
import { authSession } from './authSession';

/** True while the app's one dialog asks to sign in again. */
export const useSessionExpiry = createSessionStore(() => ({ isExpired: false }));

export const showSessionExpired = (): void => useSessionExpiry.setState({ isExpired: true });

/**
 * The backend no longer knows the session that a request was sent in (null: nobody was signed in), and the dialog says
 * so. The request fails with the answer, and a caller who sent it has nothing more to show. After a new sign-in nobody
 * is asked for another one: the page that still waits got no answer.
 */
export function expireSession(endPoint: string, sentIn: string | null, service?: Service): QuorvelError {
  const { sessionId } = authSession;
  if (sentIn && sessionId && sentIn !== sessionId)
    return createQuorvelError(`Sent before the sign-in: ${endPoint}`, service, errorNames.APIFailed);
  if (sentIn && sessionId) showSessionExpired();
  return createQuorvelError(`Session expired in ${endPoint}`, service, errorNames.SessionExpired);
}
