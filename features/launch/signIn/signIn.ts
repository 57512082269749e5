import { stringAt } from '../../../core/helpers/lookups';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { toast } from '../../../platform/toast';
import { readCustomerNo } from '../../../shared/launch/signIn/keepCustomerNo';
import type { IdentifierType } from '../../../shared/launch/signIn/loginBody';
import { phoneTokens } from '../../../shared/launch/signIn/phoneTokens';
import { trustChangedFingerprints } from '../../../shared/launch/signIn/recogniseOwner';
import { runLogin } from '../../../shared/launch/signIn/runLogin';
import { sendAuthorize, sendLogIn } from '../../../shared/launch/signIn/signInSteps';
import type { TokenObject } from '../../../shared/launch/signIn/TokenObject';
import { logLostConnection, logNoAnswer, logRefusal, logUnreadTokens, stepOf } from '../stepLogs';
import { openSession } from './openSession';

export type SignInFailure =
  | 'wrongSecret'
  | 'attemptsExceeded'
  | 'unavailable'
  | 'refused'
  | 'noAnswer'
  /** The phone's storage is full, so no request was sent. */
  | 'phoneFull';

type SignInOutcome =
  | { open: 'StatusScreen' | 'OpenDashboard' | 'AppPinExpired' | 'MobileNumber' }
  | { failure: SignInFailure }
  /**
   * The caller must not open a page, because a payment link has already opened a payment or the customer has left the
   * login page.
   */
  | 'elsewhere';

interface SignInAttempt {
  pageName: string;
  identifierType: IdentifierType;
  secret: string;
  /** Returns true while the customer is on the login page. */
  isWaiting: () => boolean;
}

/**
 * Reasons with which the backend refuses a login with status 428. `PASSWORD_EXPIRED` opens the page `AppPinExpired`.
 * After all other reasons, the customer must verify the SIM card again.
 */
const AUTH_FAILURE_REASONS = Object.freeze({
  ACCOUNT_EXPIRED: 'ACCOUNT_EXPIRED',
  PASSWORD_EXPIRED: 'PASSWORD_EXPIRED',
});

const failures: Record<number, SignInFailure | undefined> = {
  401: 'wrongSecret',
  423: 'attemptsExceeded',
  500: 'unavailable',
};

/**
 * Logs the customer in and opens a session. `secret` is the app PIN, or the secret that the phone stores for biometric
 * login. Never throws.
 */
export const signIn = (attempt: SignInAttempt): Promise<SignInOutcome> =>
  runLogin(() => tryToSignIn(attempt));

/**
 * Sends the two requests of a login: `logIn` checks the secret, and `authorize` opens the session. If the backend
 * refuses `authorize`, tries both requests once more. After a connection problem, the phone may have sent `authorize`
 * twice, and the backend refuses the second one.
 */
async function tryToSignIn(attempt: SignInAttempt, isAgain = false): Promise<SignInOutcome> {
  const tokens = await phoneTokens.readForLogin().catch((error) => logUnreadTokens(attempt.pageName, error));
  if (!tokens) return { failure: 'refused' };
  if (tokens === 'full') return { failure: 'phoneFull' };
  const answer = await logIn(attempt, tokens);
  if (!('authToken' in answer)) return answer;
  // The backend accepts only the new token from now on, even if the next request fails.
  setAuthToken({ ...tokens, ...answer });
  const outcome = await authorize(attempt, tokens, answer.authToken);
  if (outcome !== 'refused') return outcome;
  if (!isAgain) return tryToSignIn(attempt, true);
  postHogCapture.logout();
  return { open: 'MobileNumber' };
}

async function logIn(
  { pageName, identifierType, secret }: SignInAttempt,
  { authToken: oldAuthToken }: TokenObject,
): Promise<{ authToken: string } | Exclude<SignInOutcome, 'elsewhere'>> {
  const step = stepOf(pageName, 'validateAppPin', identifierType === 'PIN' ? API_URLS.logIn : undefined);
  try {
    const custNo = await readCustomerNo();
    const credentials = { authToken: oldAuthToken, custNo, secret };
    const { status, data } = await sendLogIn(identifierType, credentials);
    const authToken = stringAt('authToken', data);
    if (status === 200 && authToken) return { authToken };
    const reason = stringAt('authenticationFailure', data);
    if (status === 428 && reason === AUTH_FAILURE_REASONS.PASSWORD_EXPIRED) {
      return { open: 'AppPinExpired' };
    }
    logRefusal(step, { responseStatus: status });
    // Without a customer number, the backend refuses even the correct PIN, so the customer must verify the mobile
    // number again.
    if (status === 428 || (status === 401 && !custNo)) return { open: 'MobileNumber' };
    return { failure: failures[status] ?? 'refused' };
  } catch (error) {
    logLostConnection(step, error);
    sendErrorToFirebase(`Error in validateAppPin in ${pageName}, ${error}`);
    return { failure: 'noAnswer' };
  }
}

/** Stores the new token in the background, because the app only needs it for the next login. */
function setAuthToken({ authToken, fingerPrintPin = null }: TokenObject): void {
  phoneTokens.write({ authToken, fingerPrintPin }).catch((error) => {
    toast.show('Service Error', 'long');
    sendErrorToFirebase(`Error in setAuthToken in sign-in, ${error}`);
  });
}

async function authorize(
  attempt: SignInAttempt,
  { authToken: oldAuthToken, fingerPrintPin }: TokenObject,
  newAuthToken: string,
): Promise<SignInOutcome | 'refused'> {
  const step = stepOf(attempt.pageName, 'authorize');
  try {
    const { status, data, sessionId } = await sendAuthorize(oldAuthToken, newAuthToken);
    if (status === 201 && sessionId) {
      if (!attempt.isWaiting()) return 'elsewhere';
      // After a login with the correct PIN, biometric login also accepts fingerprints that were added to the phone
      // since the last login.
      if (attempt.identifierType === 'PIN' && fingerPrintPin) trustChangedFingerprints();
      return await openSession(sessionId, data);
    }
    logRefusal(step, { responseStatus: status });
    if (status === 401) return 'refused';
  } catch (error) {
    logNoAnswer(step, error);
    sendErrorToFirebase(`Error in authorize in ${attempt.pageName}, ${error}`);
  }
  return { failure: 'unavailable' };
}
