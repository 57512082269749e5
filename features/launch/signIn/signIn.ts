import { textAt } from '../../../core/helpers/lookups';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { SecuredStore } from '../../../core/storage/SecuredStore';
import { keyValueStore } from '../../../platform/keyValueStore';
import { toast } from '../../../platform/toast';
import type { IdentifierType } from '../../../shared/launch/signIn/loginBody';
import { sendAuthorize, sendLogIn } from '../../../shared/launch/signIn/signInSteps';
import type { TokenObject } from '../../../shared/launch/signIn/TokenObject';
import { logLostConnection, logNoAnswer, logRefusal, stepOf } from '../stepLogs';
import { openSession } from './openSession';

export type SignInFailure = 'wrongSecret' | 'attemptsExceeded' | 'unavailable' | 'refused' | 'noAnswer';

type SignInOutcome =
  | { open: 'StatusScreen' | 'OpenDashboard' | 'AppPinExpired' | 'MobileNumber' }
  | { failure: SignInFailure }
  /** Another page is in front already: a payment that a link asked for, or what came while the company was asked. */
  | 'elsewhere';

interface SignInAttempt {
  pageName: string;
  identifierType: IdentifierType;
  secret: string;
  /** As stored. Afterwards it holds the token that the next attempt has to present. */
  tokens: TokenObject;
  /** Whether the customer still waits on the page that asks. */
  isWaiting: () => boolean;
}

/** Why the company refuses somebody it knows, in an answer with status 428. Anything else asks for the SIM again. */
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
 * Proves the customer with the phone's token and a secret, and opens a session. Never throws. `isAgain`: the company
 * has just refused the new token, as it does where the phone sent that request twice and lost the first answer.
 */
export async function signIn(attempt: SignInAttempt, isAgain = false): Promise<SignInOutcome> {
  const answer = await logIn(attempt);
  if (!('authToken' in answer)) return answer;
  const { tokens } = attempt;
  const oldAuthToken = tokens.authToken;
  // From here on the company expects the new one, whether it authorises it or not.
  tokens.authToken = answer.authToken;
  setAuthToken(tokens);
  const outcome = await authorize(attempt, oldAuthToken);
  if (outcome !== 'refused') return outcome;
  if (!isAgain) return signIn(attempt, true);
  postHogCapture.logout();
  return { open: 'MobileNumber' };
}

async function logIn({
  pageName,
  identifierType,
  secret,
  tokens,
}: SignInAttempt): Promise<{ authToken: string } | Exclude<SignInOutcome, 'elsewhere'>> {
  const step = stepOf(pageName, 'validateAppPin', identifierType === 'PIN' ? API_URLS.logIn : undefined);
  try {
    const custNo = await keyValueStore.get('custNo');
    const credentials = { authToken: tokens.authToken, custNo, secret };
    const { status, data } = await sendLogIn(identifierType, credentials);
    const authToken = textAt('authToken', data);
    if (status === 200 && authToken) return { authToken };
    const reason = textAt('authenticationFailure', data);
    if (status === 428 && reason === AUTH_FAILURE_REASONS.PASSWORD_EXPIRED) {
      return { open: 'AppPinExpired' };
    }
    logRefusal(step, { responseStatus: status });
    if (status === 428) return { open: 'MobileNumber' };
    return { failure: failures[status] ?? 'refused' };
  } catch (error) {
    logLostConnection(step, error);
    sendErrorToFirebase(`Error in validateAppPin in ${pageName}, ${error}`);
    return { failure: 'noAnswer' };
  }
}

/** Nobody waits for it: the session doesn't need it, only the next start of the app. */
function setAuthToken(tokens: TokenObject): void {
  const { authToken, fingerPrintPin = null } = tokens;
  SecuredStore.set('TOKEN_OBJECT', { authToken, fingerPrintPin }).catch((error) => {
    toast.show('Service Error', 'long');
    sendErrorToFirebase(`Error in setAuthToken in sign-in, ${error}`);
  });
}

async function authorize(
  attempt: SignInAttempt,
  oldAuthToken: string | null,
): Promise<SignInOutcome | 'refused'> {
  const step = stepOf(attempt.pageName, 'authorize');
  try {
    const { status, data, sessionId } = await sendAuthorize(oldAuthToken, attempt.tokens.authToken);
    if (status === 201 && sessionId)
      return attempt.isWaiting() ? await openSession(sessionId, data) : 'elsewhere';
    logRefusal(step, { responseStatus: status });
    if (status === 401) return 'refused';
  } catch (error) {
    logNoAnswer(step, error);
    sendErrorToFirebase(`Error in authorize in ${attempt.pageName}, ${error}`);
  }
  return { failure: 'unavailable' };
}
