/*
 * Loads the masked address for the number in signIn.mobile, puts it on the page and then signs out
 * of Google. No answer or a status other than 200 leads to the error page, and nothing is shown
 * once the visit is over.
 */
import { API_URLS } from '../../../../core/requests/API_URLS';
import { getVersionInfo } from '../../../../core/requests/getVersionInfo';
import { crashReports } from '../../../../platform/crashReports';
import { fieldsOf, logNoAnswer, logRefusal, sendOpenRequest } from '../../sendOpenRequest';
import { googleSignOut } from '../providers/googleSignOut';
import type { SignIn } from './SignIn';
import { stepOf } from './stepOf';
import type { Visit } from './Visit';

/** Shows a returning customer which address is registered. */
export async function fetchMaskedEmail(signIn: SignIn, visit: Visit): Promise<void> {
  const url = `${API_URLS.fetch_customer_email}/${encodeURIComponent(signIn.mobile)}/email`;
  const step = stepOf('fetchMaskedEmail', url);
  let response: Response;
  try {
    response = await sendOpenRequest(url, 'GET', undefined, getVersionInfo());
  } catch (error) {
    logNoAnswer(step, error);
    crashReports.record(`Error in fetchMaskedEmail in EmailSignIn ${error}`);
    if (!visit.isOver) signIn.fail();
    return;
  }
  const { status } = response;
  if (status !== 200) {
    crashReports.record(`Response in fetchMaskedEmail in EmailSignIn ${status}`);
    logRefusal(step, { responseStatus: status });
    if (!visit.isOver) signIn.fail();
    return;
  }
  const { maskedEmail, showEmailAuth } = await fieldsOf(response);
  // Checked again because reading the body took another wait, in which the screen may have lost
  // focus.
  if (visit.isOver) return;
  // The loader stays on here, as googleSignOut switches it off whether it succeeds or fails. A
  // missing showEmailAuth hides the mailed link, although initialState shows it.
  signIn.change({
    emailFetched: typeof maskedEmail === 'string' ? maskedEmail : null,
    showFetchedEmail: true,
    showEmailLinkAuth: showEmailAuth === true,
  });
  // The next Google sign-in asks for the account again.
  await googleSignOut(signIn);
}
