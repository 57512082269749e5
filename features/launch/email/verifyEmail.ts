import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { API_URLS } from '../../../core/requests/API_URLS';
import { authSession } from '../../../core/session/authSession';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { crashReports } from '../../../platform/crashReports';
import { logAppsFlyerEvent } from '../../links/attribution/logAppsFlyerEvent';
import {
  fieldsOf,
  logLostConnection,
  logNoAnswer,
  logRefusal,
  sendOpenRequest,
  stepOf,
} from '../sendOpenRequest';
import { keepPhoneToken } from '../signIn/TokenObject';
import type { SignIn } from './SignIn';

/** Hands the proven address to the request that this kind of customer needs. */
export async function verifyEmail(signIn: SignIn): Promise<void> {
  const { eligible, existing, scoreUser } = GLOBAL_DATA;
  if (eligible === true && scoreUser === true && existing !== null) {
    return existing ? verifyCardUser(signIn) : verifyScoreUser(signIn);
  }
  if (eligible !== true && existing === true) return verifyDirectly(signIn);
  if (eligible !== true && existing === false) return addVerifiedEmail(signIn, 'addDirectVerifiedEmail');
  signIn.stay('Please try after sometime');
}

async function verifyScoreUser(signIn: SignIn): Promise<void> {
  const verified = await ask(signIn, 'verify_customer_email_score', 'verifyEmail existing false');
  if (verified) await checkTaxId(signIn);
}

async function verifyCardUser(signIn: SignIn): Promise<void> {
  const verified = await ask(signIn, 'verify_customer_email', 'verifyEmail existing true');
  if (!verified) return;
  identifyCustomer(signIn);
  signIn.open('PanNumber', { otpPhoneNumber: signIn.mobile });
}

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
    logLostConnection(stepOf('EmailSignIn', 'verifyEmailCatch', url), error);
    crashReports.record(`Error in ${crashName} in EmailSignIn, ${error}`);
    signIn.fail();
    return undefined;
  }
  const { status } = response;
  if (status === 201) return response;
  logRefusal(stepOf('EmailSignIn', 'verifyEmail', url), { responseStatus: status });
  if (status === 401) await showMismatch(signIn);
  else if (status === 409) signIn.change({ showSessionExpiredModal: true });
  else signIn.fail();
  return undefined;
}

/** The address is not the registered one: the customer picks another account. */
async function showMismatch(signIn: SignIn): Promise<void> {
  if (signIn.state.usedExtraAuthSignIn) signIn.change({ usedExtraAuthSignIn: false, showLoader: false });
  else await signIn.googleSignOut();
  signIn.change({ showWrongEmailModal: true });
}

const taxIdRefusals: Record<number, string> = { 401: 'Service Error', 500: 'Service Unavailable' };

/** An offer from the score service holds only for a customer whose PAN is known there. */
async function checkTaxId(signIn: SignIn): Promise<void> {
  const url = `${API_URLS.check_tax_id_status}${encodeURIComponent(signIn.mobile)}/taxid`;
  let response: Response;
  try {
    response = await sendOpenRequest(url, 'GET');
  } catch (error) {
    logNoAnswer(stepOf('EmailSignIn', 'checkTaxId'), error);
    signIn.stay('Service Unavailable');
    crashReports.record(`Error in checkTaxid in EmailSignIn, ${error}`);
    return;
  }
  const { status } = response;
  if (status !== 200) return signIn.stay(taxIdRefusals[status] ?? 'Please try after sometime');
  const { panPresent } = await fieldsOf(response);
  analytics.event('CheckTaxIdResponse', { panPresent });
  if (panPresent === true) await addVerifiedEmail(signIn);
  else signIn.change({ showLoader: false, showApplicationErrorModal: true });
}

/** Registers the address of a new customer; the answer's token lets the phone set its PIN. */
async function addVerifiedEmail(signIn: SignIn, name = 'addVerifiedEmail'): Promise<void> {
  const url = API_URLS.add_verified_email;
  let response: Response;
  try {
    const customerDetails = { ...customerDetailsOf(signIn), family: GLOBAL_DATA.family };
    response = await sendOpenRequest(url, 'POST', { customerDetails });
  } catch (error) {
    logNoAnswer(stepOf('EmailSignIn', 'addVerifiedEmailCatch', url), error);
    crashReports.record(`Error in ${name} in EmailSignIn, ${error}`);
    return signIn.fail();
  }
  const { status } = response;
  if (status !== 200) {
    logRefusal(stepOf('EmailSignIn', 'addVerifiedEmail', url), { responseStatus: status });
    if (status !== 401) return signIn.fail();
    await signIn.googleSignOut();
    return signIn.say('Oops please select email ID again');
  }

  logConversion('Conversion_Signup');
  const authToken = await readAuthToken(response);
  if (!authToken) return signIn.fail();
  identifyCustomer(signIn);
  const { eligible, scoreUser, existing } = GLOBAL_DATA;
  if (!eligible && !scoreUser && !existing) {
    logAppsFlyerEvent('CONVERSION_REGISTRATION_QUORVELDIRECT');
    logConversion('Conv_Registration_Complete');
  }
  await setAuthToken(signIn, authToken);
}

function logConversion(name: string): void {
  analytics.event(name);
  amplitudeLogEvent(amplitudeEvents.ACTION_TAKEN, { action_name: name });
  postHogCapture.conversion({ status: name, pageName: 'EmailSignIn' });
}

/** Who proved which address, as every request of the verification sends it. */
const customerDetailsOf = ({ state, mobile }: SignIn) => ({
  email: state.userSignedInEmail,
  mobile,
  emailToken: state.userIdentityUid,
  instanceId: authSession.instanceId,
});

/** From here on product analytics know who this is. */
function identifyCustomer({ otpPhoneNumber, state }: SignIn): void {
  postHogCapture.updateUserProperties({ mobileNo: otpPhoneNumber, email: state.userSignedInEmail });
}

async function readAuthToken(response: Response): Promise<string | undefined> {
  const { authToken } = await fieldsOf(response);
  return typeof authToken === 'string' && authToken ? authToken : undefined;
}

/** Keeps the token with which the app PIN is set, and goes on to set it. */
async function setAuthToken(signIn: SignIn, authToken: string): Promise<void> {
  try {
    await keepPhoneToken({ authToken });
  } catch (error) {
    signIn.stay('Service Error');
    crashReports.record(`Error in setAuthToken in EmailSignIn, ${error}`);
    return;
  }
  signIn.open('SetAppPin', { otpPhoneNumber: signIn.mobile, resetFlow: false });
}
