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

/** From one focus of the screen to its next blur. What was asked for one visit must not disturb the next. */
interface Visit {
  isOver: boolean;
}

const pageName = 'Page_ConfirmEmail';

/** Runs each time the screen gains focus; answers what to do when it loses it. */
export function beginVisit(signIn: EmailSignInFlow): () => void {
  const visit: Visit = { isOver: false };
  const { eligible, existing, scoreUser } = GLOBAL_DATA;

  // A customer who comes back left with the loader on. A returning customer first sees which address is registered:
  // fetching it also signs out of Google, which must not happen in the middle of a sign-in.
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

/** Shows a returning customer which address is registered. */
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
  // The next Google sign-in asks for the account again.
  await signIn.googleSignOut();
}

/** Only who has proven the PAN may change the registered address. */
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
