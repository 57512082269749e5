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
  /** Null: the customer chats as a guest. */
  jwtToken: string | null;
  /** How long the chat's session may last, in milliseconds. */
  lifetime?: number;
  botRestart: boolean;
}

/** A customer who comes from these may be without an e-mail address yet. */
const openersWithoutEmail = ['personalDetails', 'fdSmartCollect'];

/** A timer that is set for longer fires at once. */
const MAX_TIMEOUT_MS = 2 ** 31 - 1;

/** What the chat needs of the backend; "contactUs" for a customer whom it can't serve. */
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

/** The chat does without an answer, but not under the dialog that asks to sign in. */
function survive(error: unknown, report: string): void {
  if (isSessionExpired(error)) throw error;
  sendErrorToFirebase(`${report} ${error}`);
}

/** Whether the conversation begins anew. */
async function handlehaptikApi(): Promise<boolean> {
  try {
    const { status, data } = await apiFetchInstance(API_URLS.getHaptikState, 'GET');
    return status === 200 && booleanAt('data.restart', data) === true;
  } catch (error) {
    survive(error, 'Error in getting intial haptik api in VynBot');
    return false;
  }
}

/** Only a profile without an address means that there is none. */
async function hasEmail(): Promise<boolean> {
  if (GLOBAL_DATA.userEmail || GLOBAL_DATA.userSignedInEmail) return true;
  try {
    const { customerNo, email } = await new CardCustomer().fetchCustomerDetails();
    return !customerNo || Boolean(email);
  } catch (error) {
    survive(error, 'Error in getting the e-mail address in VynBot');
    return true;
  }
}

async function getJwtToken(): Promise<Omit<ReadyChat, 'botRestart'>> {
  try {
    const { jwtToken, expireIn = Infinity } = await readChatToken();
    // The vendor's session outlives the token that opened it.
    return { jwtToken, lifetime: Math.min(expireIn * 15_000, MAX_TIMEOUT_MS) };
  } catch (error) {
    survive(error, 'Error in getJwtToken in VynBot');
    return { jwtToken: null };
  }
}
