import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { booleanAt } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { authSession } from '../../../core/session/authSession';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { CardCustomer } from '../../../shared/card/details/CardCustomer';
import { readChatToken } from '../../../shared/support/readChatToken';
import { screensBeforeSignIn } from './HaptikConfig';

interface ReadyChat {
  /** Token that identifies the customer in the chat. Null if the customer chats as a guest. */
  jwtToken: string | null;
  /** Maximum duration of the chat session, in milliseconds. */
  lifetime?: number;
  botRestart: boolean;
}

/** Values of `calledFrom` for pages on which customers may not have an email ID yet. */
const openersWithoutEmail = ['personalDetails', 'fdSmartCollect'];

/** Longest delay that `setTimeout` supports, in milliseconds. A longer delay would fire at once. */
const MAX_TIMEOUT_MS = 2 ** 31 - 1;

/**
 * Fetches the data for the chat. Returns "contactUs" if the customer has no email ID, because the chat requires one.
 */
export async function prepareChat(calledFrom: string): Promise<ReadyChat | 'contactUs'> {
  if (screensBeforeSignIn.includes(calledFrom) || authSession.sessionId === null)
    return { jwtToken: null, botRestart: false };
  const [botRestart, isReachable] = await Promise.all([
    handlehaptikApi(),
    openersWithoutEmail.includes(calledFrom) || hasEmail(),
  ]);
  if (!isReachable) return 'contactUs';
  const token = await getJwtToken();
  return { ...token, botRestart };
}

/**
 * Reports an error without rethrowing it, because the chat also opens without the missing data. Only an expired session
 * is rethrown.
 */
function reportAndContinue(error: unknown, report: string): void {
  if (isSessionExpired(error)) throw error;
  sendErrorToFirebase(`${report} ${error}`);
}

/** Returns true if the chat must start a new conversation instead of continuing the last one. */
async function handlehaptikApi(): Promise<boolean> {
  try {
    const { status, data } = await apiFetchInstance(API_URLS.getHaptikState, 'GET');
    return status === 200 && booleanAt('data.restart', data) === true;
  } catch (error) {
    reportAndContinue(error, 'Error in getting intial haptik api in VynBot');
    return false;
  }
}

/** Returns true if the customer has an email ID, or if the profile can't be loaded. */
async function hasEmail(): Promise<boolean> {
  if (GLOBAL_DATA.userEmail || GLOBAL_DATA.userSignedInEmail) return true;
  try {
    const { customerNo, email } = await new CardCustomer().fetchCustomerDetails();
    return !customerNo || Boolean(email);
  } catch (error) {
    reportAndContinue(error, 'Error in getting the e-mail address in VynBot');
    return true;
  }
}

async function getJwtToken(): Promise<Omit<ReadyChat, 'botRestart'>> {
  try {
    const { jwtToken, expireIn = Infinity } = await readChatToken();
    // The chat session lasts 15 times as long as its token. `expireIn` is the validity of the token in seconds, and
    // `lifetime` is in milliseconds.
    return { jwtToken, lifetime: Math.min(expireIn * 15_000, MAX_TIMEOUT_MS) };
  } catch (error) {
    reportAndContinue(error, 'Error in getJwtToken in VynBot');
    return { jwtToken: null };
  }
}
