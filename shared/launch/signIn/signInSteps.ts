import { API_URLS } from '../../../core/requests/API_URLS';
import { requestStep, type StepAnswer } from '../requestStep';
import { type Credentials, type IdentifierType, instanceIdNow, loginBody } from './loginBody';

// A login has two steps: `sendLogIn` checks the secret, and `sendAuthorize` opens the session.

/**
 * Sends the phone's token and a secret: the PIN, or the secret that the phone stores for biometrics. If the status is
 * 200, the response contains the token for the next login.
 */
export const sendLogIn = async (kind: IdentifierType, credentials: Credentials): Promise<StepAnswer> =>
  requestStep(API_URLS.logIn, { method: 'POST', body: await loginBody(kind, credentials) });

/** Opens a session. The status is 201 if the session is open. */
export const sendAuthorize = async (
  oldAuthToken: string | null,
  newAuthToken: string | null,
): Promise<StepAnswer> =>
  requestStep(API_URLS.authorize, {
    method: 'PUT',
    body: { oldAuthToken, newAuthToken, instanceId: await instanceIdNow() },
  });
