/*
 * Asks the backend whether this customer's PAN is validated and keeps the answer in
 * updateEmailIDShown. Without an answer the error page opens, unless the visit has ended.
 */
import { API_URLS } from '../../../../core/requests/API_URLS';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { crashReports } from '../../../../platform/crashReports';
import { logNoAnswer, logRefusal, sendOpenRequest } from '../../sendOpenRequest';
import type { SignIn } from './SignIn';
import { stepOf } from './stepOf';
import type { Visit } from './Visit';

const methodName = 'checkIfPanIsValidated';

/** Only who has proven the PAN may change the registered address. */
export async function checkIfPanIsValidated(signIn: SignIn, visit: Visit): Promise<void> {
  const url = API_URLS.updateEmailAddressPanValidation;
  const { customerNo, mobileNumber } = GLOBAL_DATA;
  let response: Response;
  try {
    response = await sendOpenRequest(url, 'POST', { id: customerNo[0], mobile: mobileNumber });
  } catch (error) {
    logNoAnswer(stepOf(methodName), error);
    crashReports.record(`Error in Pan Validation in EmailSignIn, ${error}`);
    // A late failure must not pull a customer who has already left, or come back, to the error
    // page.
    if (!visit.isOver) signIn.fail();
    return;
  }
  const { status } = response;
  if (status !== 200) {
    signIn.change({ updateEmailIDShown: false });
    logRefusal(stepOf(methodName, url), { responseStatus: status });
  } else if ((await response.json().catch(() => null)) === true) {
    signIn.change({ updateEmailIDShown: true });
  }
}
