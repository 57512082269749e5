import { booleanAt, stringAt } from '../../../core/helpers/lookups';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { requestStep, type StepAnswer } from '../../../shared/launch/requestStep';
import { logNoAnswer, logRefusal, stepOf } from '../stepLogs';
import type { EmailSignInFlow } from './EmailSignInFlow';
import { getUserStatus } from './getUserStatus';

/** A visit lasts from the focus of the email page to its blur. Responses that arrive after the visit are ignored. */
interface Visit {
  isOver: boolean;
}

const pageName = 'Page_ConfirmEmail';

/**
 * Prepares the email page and logs the visit. Call this function each time the page gets the focus, and call the
 * returned function on blur.
 */
export function beginVisit(signIn: EmailSignInFlow): () => void {
  const visit: Visit = { isOver: false };
  const { eligible, existing, scoreUser } = GLOBAL_DATA;

  // Returning customers see a loader until `fetchMaskedEmail` has finished, because its logout from Google would
  // interrupt a new login. For other customers, hides a loader that is still visible from an earlier visit.
  signIn.change({ showLoader: scoreUser === true, loaderText: '' });
  if (scoreUser === true) fetchMaskedEmail(signIn, visit);
  else signIn.change({ emailAdd: true });

  const userStatus = getUserStatus({ eligible, scoreUser, existing });
  analytics.event(pageName, { userStatus });
  amplitudeLogEvent(amplitudeEvents.SCREEN_VIEWED, { screen_name: pageName });
  postHogCapture.screen({ pageName, userStatus });

  checkIfPanIsValidated(signIn, visit);

  if (existing === false) analytics.event('Onboarding_Status', { page: 'ConfirmEmail', eligible });
  return () => {
    visit.isOver = true;
  };
}

async function fetchMaskedEmail(signIn: EmailSignInFlow, visit: Visit): Promise<void> {
  const url = API_URLS.fetch_customer_email;
  let answer: StepAnswer;
  try {
    answer = await requestStep(url, { pathParams: `/${encodeURIComponent(signIn.mobile)}/email` });
  } catch (error) {
    logNoAnswer(stepOf('EmailSignIn', 'fetchMaskedEmail'), error);
    sendErrorToFirebase(`Error in fetchMaskedEmail in EmailSignIn ${error}`);
    if (!visit.isOver) signIn.fail();
    return;
  }
  const { status, data } = answer;
  if (status !== 200) {
    sendErrorToFirebase(`Response in fetchMaskedEmail in EmailSignIn ${status}`);
    logRefusal(stepOf('EmailSignIn', 'fetchMaskedEmail', url), { responseStatus: status });
    if (!visit.isOver) signIn.fail();
    return;
  }
  if (visit.isOver) return;
  signIn.change({
    emailFetched: stringAt('maskedEmail', data) ?? null,
    showFetchedEmail: true,
    showEmailLinkAuth: booleanAt('showEmailAuth', data) === true,
  });
  // Logs out of Google, so that Google asks the customer which account to use.
  await signIn.googleSignOut();
}

/** Checks whether the customer has verified the PAN. Only then can they change the registered email ID. */
async function checkIfPanIsValidated(signIn: EmailSignInFlow, visit: Visit): Promise<void> {
  const url = API_URLS.updateEmailAddressPanValidation;
  const { customerNo, mobileNumber } = GLOBAL_DATA;
  let answer: StepAnswer;
  try {
    answer = await requestStep(url, {
      method: 'POST',
      body: { id: customerNo[0], mobile: mobileNumber },
    });
  } catch (error) {
    logNoAnswer(stepOf('EmailSignIn', 'checkIfPanIsValidated'), error);
    sendErrorToFirebase(`Error in Pan Validation in EmailSignIn, ${error}`);
    if (!visit.isOver) signIn.fail();
    return;
  }
  const { status, data } = answer;
  if (status !== 200) {
    signIn.change({ updateEmailIDShown: false });
    logRefusal(stepOf('EmailSignIn', 'checkIfPanIsValidated', url), { responseStatus: status });
  } else if (data === true) {
    signIn.change({ updateEmailIDShown: true });
  }
}
