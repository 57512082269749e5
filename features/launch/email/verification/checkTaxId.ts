/*
 * Asks the backend whether a PAN is present for the customer's number, the second of three
 * requests for a score customer. If it is, addVerifiedEmail takes over and finishes the sign-up;
 * if it is not, the sheet with the support address opens. Failed requests keep the customer on the
 * page with a text.
 */
import { API_URLS } from '../../../../core/requests/API_URLS';
import { analytics } from '../../../../platform/analytics';
import { crashReports } from '../../../../platform/crashReports';
import { fieldsOf, logNoAnswer, sendOpenRequest } from '../../sendOpenRequest';
import type { SignIn } from '../signIn/SignIn';
import { stepOf } from '../signIn/stepOf';
import { addVerifiedEmail } from './addVerifiedEmail';

const refusals: Record<number, string> = { 401: 'Service Error', 500: 'Service Unavailable' };

/** An offer from the score service holds only for a customer whose PAN is known there. */
export async function checkTaxId(signIn: SignIn): Promise<void> {
  const url = `${API_URLS.check_tax_id_status}${encodeURIComponent(signIn.mobile)}/taxid`;
  let response: Response;
  try {
    response = await sendOpenRequest(url, 'GET');
  } catch (error) {
    logNoAnswer(stepOf('checkTaxId'), error);
    signIn.stay('Service Unavailable');
    crashReports.record(`Error in checkTaxid in EmailSignIn, ${error}`);
    return;
  }
  const { status } = response;
  // A 500 gives 'Service Unavailable'; a status outside the table, such as 409, gets the general
  // text.
  if (status !== 200) return signIn.stay(refusals[status] ?? 'Please try after sometime');
  const { panPresent } = await fieldsOf(response);
  analytics.event('CheckTaxIdResponse', { panPresent });
  if (panPresent === true) await addVerifiedEmail(signIn);
  else signIn.change({ showLoader: false, showApplicationErrorModal: true });
}
