/*
 * Posts the mobile number and typed address to the server, then opens the confirmation sheet or
 * reports the failure. A failed request is handled here and doesn't reject, so callers learn the
 * outcome from the state of `signIn`.
 */
import { postHogCapture } from '../../../../core/logging/postHogCapture';
import { sendErrorToFirebase } from '../../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../../core/requests/API_URLS';
import { APIService } from '../../../../core/requests/APIService';
import { analytics } from '../../../../platform/analytics';
import { crashReports } from '../../../../platform/crashReports';
import type { SignIn } from '../signIn/SignIn';

/** Has a sign-in link mailed to the typed address. */
export async function emailLinkAuthenticationSend(signIn: SignIn): Promise<void> {
  const customerDetails = { mobile: signIn.mobile, email: signIn.state.emailForLinkAuth };
  try {
    await new APIService(API_URLS.sendEmailLink, { method: 'POST', body: { customerDetails } }).sendRequest();
  } catch (error) {
    sendErrorToFirebase(`${error} EMAIL WITH CUSTOM LINK API FAIL`);
    signIn.change({ showEmailLinkSentModal: false });
    signIn.stay('Please try again');
    crashReports.record(`Error in emailLinkAuthenticationSend in EmailSignIn ${error}`);
    // Leaving here keeps a failed request from being counted as a sent link and from opening the
    // confirmation sheet.
    return;
  }
  const action = 'Action_EmailLinkSent';
  analytics.event(action);
  postHogCapture.tocuhEvent({ action, pageName: 'EmailSignIn' });
  // One change hides the loader and shows the sheet together.
  signIn.change({ showLoader: false, showEmailLinkSentModal: true });
}
