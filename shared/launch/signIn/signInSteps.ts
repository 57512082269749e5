import { API_URLS } from '../../../core/requests/API_URLS';
import { requestStep, type StepAnswer } from '../requestStep';
import { type Credentials, type IdentifierType, instanceIdNow, loginBody } from './loginBody';

// The two steps of every sign-in: the secret, then the session.

/** Proves the customer with the phone's token and a secret. With 200 the answer holds the next token. */
export const sendLogIn = async (kind: IdentifierType, credentials: Credentials): Promise<StepAnswer> =>
  requestStep(API_URLS.logIn, { method: 'POST', body: await loginBody(kind, credentials) });

/** Opens a session, with 201. */
export const sendAuthorize = async (
  oldAuthToken: string | null,
  newAuthToken: string | null,
): Promise<StepAnswer> =>
  requestStep(API_URLS.authorize, {
    method: 'PUT',
    body: { oldAuthToken, newAuthToken, instanceId: await instanceIdNow() },
  });
