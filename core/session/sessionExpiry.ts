import { createQuorvelError } from '../errors/errorFactory';
import { errorNames, type QuorvelError, type Service } from '../errors/QuorvelError';
import { createStore } from '../stores/createStore';
import { authSession } from './authSession';

/** True while the app's one dialog asks to sign in again. */
export const useSessionExpiry = createStore(() => ({ isExpired: false }));

export const showSessionExpired = (): void => useSessionExpiry.setState({ isExpired: true });

/**
 * The backend no longer knows the session of a request: the dialog says so. The request fails with the answer,
 * and whoever sent it has nothing more to show.
 */
export function expireSession(endPoint: string, service?: Service): QuorvelError {
  if (authSession.sessionId !== null) showSessionExpired();
  return createQuorvelError(`Session expired in ${endPoint}`, service, errorNames.SessionExpired);
}
