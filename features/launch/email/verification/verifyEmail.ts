/*
 * Chooses by three flags in GLOBAL_DATA how a proven address is verified, and leads the customer
 * on to the PIN or the PAN page. Three of the four ways share ask, which returns the response only
 * for a verified address and otherwise has already shown the outcome, so its callers just stop.
 * The fourth registers a new customer without asking first.
 */
import { API_URLS } from '../../../../core/requests/API_URLS';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { crashReports } from '../../../../platform/crashReports';
import { network } from '../../../../platform/network';
import { logNoAnswer, logRefusal, sendOpenRequest } from '../../sendOpenRequest';
import { googleSignOut } from '../providers/googleSignOut';
import type { SignIn } from '../signIn/SignIn';
import { stepOf } from '../signIn/stepOf';
import { addVerifiedEmail } from './addVerifiedEmail';
import { checkTaxId } from './checkTaxId';
import { customerDetailsOf } from './customerDetailsOf';
import { identifyCustomer } from './identifyCustomer';
import { readAuthToken, setAuthToken } from './setAuthToken';

/** Hands the proven address to the request that this kind of customer needs. */
export async function verifyEmail(signIn: SignIn): Promise<void> {
  const { eligible, existing, scoreUser } = GLOBAL_DATA;
  // Without a known existing flag a score customer fits no branch and ends at the text below.
  if (eligible === true && scoreUser === true && existing !== null) {
    return existing ? verifyCardUser(signIn) : verifyScoreUser(signIn);
  }
  // Here null counts like false for eligible: null with existing true is verified directly, null
  // with existing false is registered.
  if (eligible !== true && existing === true) return verifyDirectly(signIn);
  if (eligible !== true && existing === false) return addVerifiedEmail(signIn, 'addDirectVerifiedEmail');
  signIn.stay('Please try after sometime');
}

/**
 * Three requests in a row, each sent only if the one before succeeded: this one, checkTaxId and
 * addVerifiedEmail. The last one brings the token and identifies the customer, so neither happens
 * here.
 */
async function verifyScoreUser(signIn: SignIn): Promise<void> {
  const verified = await ask(signIn, 'verify_customer_email_score', 'verifyEmail existing false');
  if (verified) await checkTaxId(signIn);
}

/**
 * Needs no token from the answer, because this customer goes to the PAN page and not to the PIN.
 */
async function verifyCardUser(signIn: SignIn): Promise<void> {
  const verified = await ask(signIn, 'verify_customer_email', 'verifyEmail existing true');
  if (!verified) return;
  identifyCustomer(signIn);
  signIn.open('PanNumber', { otpPhoneNumber: signIn.mobile });
}

/**
 * The token comes with the verification itself, so no further request is needed before the PIN.
 */
async function verifyDirectly(signIn: SignIn): Promise<void> {
  const verified = await ask(signIn, 'emailDirectVerify', 'emailDirectVerify');
  if (!verified) return;
  const authToken = await readAuthToken(verified);
  if (!authToken) return signIn.fail();
  identifyCustomer(signIn);
  await setAuthToken(signIn, authToken);
}

type VerificationKey = 'verify_customer_email_score' | 'verify_customer_email' | 'emailDirectVerify';

/** The answer of a verified address. Every other outcome is dealt with here. */
async function ask(signIn: SignIn, key: VerificationKey, crashName: string): Promise<Response | undefined> {
  const url = API_URLS[key];
  let response: Response;
  try {
    response = await sendOpenRequest(url, 'PUT', { customerDetails: customerDetailsOf(signIn) });
  } catch (error) {
    logNoAnswer({ ...stepOf('verifyEmailCatch', url), ...(await network.now()) }, error);
    crashReports.record(`Error in ${crashName} in EmailSignIn, ${error}`);
    signIn.fail();
    return undefined;
  }
  const { status } = response;
  // Only 201 means verified; even a 200 is logged as a refusal and opens the error page.
  if (status === 201) return response;
  logRefusal(stepOf('verifyEmail', url), { responseStatus: status });
  if (status === 401) await showMismatch(signIn);
  else if (status === 409) signIn.change({ showSessionExpiredModal: true });
  else signIn.fail();
  return undefined;
}

/** The address is not the registered one: the customer picks another account. */
async function showMismatch(signIn: SignIn): Promise<void> {
  // A Microsoft or Yahoo login leaves no Google account to sign out of, so resetting the flag and
  // the loader is enough.
  if (signIn.state.usedExtraAuthSignIn) signIn.change({ usedExtraAuthSignIn: false, showLoader: false });
  else await googleSignOut(signIn);
  // Comes after the sign-out, which catches its own errors, so the sheet opens even if that
  // failed.
  signIn.change({ showWrongEmailModal: true });
}
