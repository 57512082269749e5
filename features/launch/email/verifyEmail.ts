import { booleanAt, stringAt } from '../../../core/helpers/lookups';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { logAppsFlyerEvent } from '../../../core/logging/logAppsFlyerEvent';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { authSession } from '../../../core/session/authSession';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { showSessionExpired } from '../../../core/session/sessionExpiry';
import { analytics } from '../../../platform/analytics';
import { requestStep, type StepAnswer } from '../../../shared/launch/requestStep';
import { SIGN_UP } from '../setup/SIGN_UP';
import { logLostConnection, logNoAnswer, logRefusal, stepOf } from '../stepLogs';
import type { EmailSignInFlow } from './EmailSignInFlow';

/**
 * Toast text if a request gets no response. The app doesn't open the error page in this case, because the error page
 * would end the sign-up.
 */
const UNANSWERED = 'Service Unavailable';

/** Sends the verified email ID to the backend. The request depends on the type of customer. */
export async function verifyEmail(signIn: EmailSignInFlow): Promise<void> {
  const { eligible, existing, scoreUser } = GLOBAL_DATA;
  if (eligible === true && scoreUser === true && existing !== null) {
    return existing ? verifyCardUser(signIn) : verifyScoreUser(signIn);
  }
  if (eligible !== true && existing === true) return verifyDirectly(signIn);
  if (eligible !== true && existing === false) return addVerifiedEmail(signIn, 'addDirectVerifiedEmail');
  signIn.stay('Please try after some time');
}

async function verifyScoreUser(signIn: EmailSignInFlow): Promise<void> {
  const verified = await ask(signIn, 'verify_customer_email_score', 'verifyEmail existing false');
  if (verified) await checkTaxId(signIn);
}

async function verifyCardUser(signIn: EmailSignInFlow): Promise<void> {
  const verified = await ask(signIn, 'verify_customer_email', 'verifyEmail existing true');
  if (!verified) return;
  identifyCustomer(signIn);
  signIn.open('PanNumber', { otpPhoneNumber: signIn.mobile });
}

async function verifyDirectly(signIn: EmailSignInFlow): Promise<void> {
  const verified = await ask(signIn, 'emailDirectVerify', 'emailDirectVerify');
  if (!verified) return;
  const authToken = stringAt('authToken', verified.data);
  if (!authToken) return signIn.fail();
  identifyCustomer(signIn);
  setPin(signIn, authToken);
}

type VerificationKey = 'verify_customer_email_score' | 'verify_customer_email' | 'emailDirectVerify';

/**
 * Sends a verification request and returns the response. If the request fails or the backend refuses the email ID, this
 * function handles the error and returns undefined.
 */
async function ask(
  signIn: EmailSignInFlow,
  key: VerificationKey,
  crashName: string,
): Promise<StepAnswer | undefined> {
  const url = API_URLS[key];
  let answer: StepAnswer;
  try {
    answer = await requestStep(url, {
      method: 'PUT',
      body: { customerDetails: customerDetailsOf(signIn) },
    });
  } catch (error) {
    logLostConnection(stepOf('EmailSignIn', 'verifyEmailCatch', url), error);
    sendErrorToFirebase(`Error in ${crashName} in EmailSignIn, ${error}`);
    signIn.stay(UNANSWERED);
    return undefined;
  }
  const { status } = answer;
  if (status === 201) return answer;
  logRefusal(stepOf('EmailSignIn', 'verifyEmail', url), { responseStatus: status });
  if (status === 401) await showMismatch(signIn);
  else if (status === 409) showSessionExpired();
  else signIn.fail();
  return undefined;
}

/** Tells the customer that the email ID isn't the registered one, and lets them choose another account. */
async function showMismatch(signIn: EmailSignInFlow): Promise<void> {
  if (signIn.state.usedExtraAuthSignIn) signIn.change({ usedExtraAuthSignIn: false, showLoader: false });
  else await signIn.googleSignOut();
  signIn.change({ showWrongEmailModal: true });
}

const taxIdRefusals: Record<number, string> = { 401: 'Service Error', 500: 'Service Unavailable' };

/** Registers the email ID if the backend knows the customer's PAN. Otherwise opens a dialog for contacting support. */
async function checkTaxId(signIn: EmailSignInFlow): Promise<void> {
  let answer: StepAnswer;
  try {
    answer = await requestStep(API_URLS.check_tax_id_status, {
      pathParams: `${encodeURIComponent(signIn.mobile)}/taxid`,
    });
  } catch (error) {
    logNoAnswer(stepOf('EmailSignIn', 'checkTaxId'), error);
    signIn.stay(UNANSWERED);
    sendErrorToFirebase(`Error in checkTaxid in EmailSignIn, ${error}`);
    return;
  }
  const { status, data } = answer;
  if (status !== 200) return signIn.stay(taxIdRefusals[status] ?? 'Please try after some time');
  const panPresent = booleanAt('panPresent', data);
  if (panPresent === undefined) return signIn.stay('Service Unavailable');
  analytics.event('CheckTaxIdResponse', { panPresent });
  if (panPresent) await addVerifiedEmail(signIn);
  else signIn.change({ showLoader: false, showApplicationErrorModal: true });
}

/** Registers the email ID of a new customer. The response contains the token that is needed to set the app PIN. */
async function addVerifiedEmail(signIn: EmailSignInFlow, name = 'addVerifiedEmail'): Promise<void> {
  const url = API_URLS.add_verified_email;
  let answer: StepAnswer;
  try {
    const customerDetails = { ...customerDetailsOf(signIn), family: GLOBAL_DATA.family };
    answer = await requestStep(url, { method: 'POST', body: { customerDetails } });
  } catch (error) {
    logNoAnswer(stepOf('EmailSignIn', 'addVerifiedEmailCatch', url), error);
    sendErrorToFirebase(`Error in ${name} in EmailSignIn, ${error}`);
    return signIn.stay(UNANSWERED);
  }
  const { status, data } = answer;
  if (status !== 200) {
    logRefusal(stepOf('EmailSignIn', 'addVerifiedEmail', url), { responseStatus: status });
    if (status !== 401) return signIn.fail();
    await signIn.googleSignOut();
    return signIn.say('Oops please select email ID again');
  }

  logConversion('Conversion_Signup');
  const authToken = stringAt('authToken', data);
  if (!authToken) return signIn.fail();
  identifyCustomer(signIn);
  const { eligible, scoreUser, existing } = GLOBAL_DATA;
  if (!eligible && !scoreUser && !existing) {
    logAppsFlyerEvent('CONVERSION_REGISTRATION_QUORVELDIRECT');
    logConversion('Conv_Registration_Complete');
  }
  setPin(signIn, authToken);
}

function logConversion(name: string): void {
  analytics.event(name);
  amplitudeLogEvent(amplitudeEvents.ACTION_TAKEN, { action_name: name });
  postHogCapture.conversion({ status: name, pageName: 'EmailSignIn' });
}

const customerDetailsOf = ({ state, mobile }: EmailSignInFlow) => ({
  email: state.userSignedInEmail,
  mobile,
  emailToken: state.userIdentityUid,
  instanceId: authSession.instanceId,
});

/**
 * Sends the email ID to analytics. New customers are skipped, because they don't have a customer number before they
 * have set the PIN.
 */
function identifyCustomer({ otpPhoneNumber, state }: EmailSignInFlow): void {
  const [customerNo] = GLOBAL_DATA.customerNo;
  if (!customerNo) return;
  postHogCapture.updateUserProperties({
    customerNo,
    mobileNo: otpPhoneNumber,
    email: state.userSignedInEmail,
  });
}

/**
 * Opens the page on which the customer sets the app PIN. The backend only accepts the PIN together with `authToken`.
 */
function setPin(signIn: EmailSignInFlow, authToken: string): void {
  SIGN_UP.authToken = authToken;
  signIn.open('SetAppPin', { otpPhoneNumber: signIn.mobile, resetFlow: false });
}
