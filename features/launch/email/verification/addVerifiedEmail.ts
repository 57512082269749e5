/*
 * Sends the proven address with the customer's details to the backend, and takes from the answer
 * the token with which the PIN is set. Both verifyEmail and checkTaxId end here. A 401 lets the
 * customer choose again on the same page, while other failures open the error page.
 */
import { amplitudeEvents, amplitudeLogEvent } from '../../../../core/logging/amplitudeLogEvent';
import { postHogCapture } from '../../../../core/logging/postHogCapture';
import { API_URLS } from '../../../../core/requests/API_URLS';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../../platform/analytics';
import { crashReports } from '../../../../platform/crashReports';
import { logAppsFlyerEvent } from '../../../home/attribution/logAppsFlyerEvent';
import { logNoAnswer, logRefusal, sendOpenRequest } from '../../sendOpenRequest';
import { googleSignOut } from '../providers/googleSignOut';
import type { SignIn } from '../signIn/SignIn';
import { stepOf } from '../signIn/stepOf';
import { customerDetailsOf } from './customerDetailsOf';
import { identifyCustomer } from './identifyCustomer';
import { readAuthToken, setAuthToken } from './setAuthToken';

/** Registers the address of a new customer; the answer's token lets the phone set its PIN. */
export async function addVerifiedEmail(signIn: SignIn, name = 'addVerifiedEmail'): Promise<void> {
  const url = API_URLS.add_verified_email;
  let response: Response;
  try {
    // family goes along only in this request; the other verifications send customerDetailsOf as it
    // is.
    const customerDetails = { ...customerDetailsOf(signIn), family: GLOBAL_DATA.family };
    response = await sendOpenRequest(url, 'POST', { customerDetails });
  } catch (error) {
    // The log keeps its own fixed name; the name parameter only tells the callers apart in the
    // crash report.
    logNoAnswer(stepOf('addVerifiedEmailCatch', url), error);
    crashReports.record(`Error in ${name} in EmailSignIn, ${error}`);
    return signIn.fail();
  }
  const { status } = response;
  if (status !== 200) {
    logRefusal(stepOf('addVerifiedEmail', url), { responseStatus: status });
    if (status !== 401) return signIn.fail();
    // Signing out also clears the refused address and the loader, so the page is ready for another
    // choice when the text appears.
    await googleSignOut(signIn);
    return signIn.say('Oops please select email ID again');
  }

  logConversion('Conversion_Signup');
  const authToken = await readAuthToken(response);
  // Without a token the PIN can't be set, so the attempt ends before the customer is identified.
  if (!authToken) return signIn.fail();
  identifyCustomer(signIn);
  const { eligible, scoreUser, existing } = GLOBAL_DATA;
  // Counts only when none of the flags is true. A customer who came through checkTaxId has
  // eligible and scoreUser set and is left out.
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
