import { sleep } from '../../../../core/helpers/sleep';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { postHogCapture } from '../../../../core/logging/postHogCapture';
import { sendErrorToFirebase } from '../../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../../core/requests/API_URLS';
import { APIService } from '../../../../core/requests/APIService';
import { settings } from '../../../../core/settings';
import { analytics } from '../../../../platform/analytics';
import { type IdentityUser, identity } from '../../../../platform/identity';
import { thirdPartyConfig } from '../../../../platform/thirdPartyConfig';
import { EmailLinkStage, type EmailSignInFlow } from '../EmailSignInFlow';
import { proceedWith } from '../providers/proceedWith';

export const onPressSendEmail = (signIn: EmailSignInFlow): void =>
  signIn.change({ showEmailLinkAuthModal: true });

/** Pattern for email IDs. Unlike `isValidEmail`, this pattern also accepts special characters such as "+". */
const EMAIL = /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/;

export function setTypedEmail(signIn: EmailSignInFlow, text: string): void {
  const emailForLinkAuth = text.trim();
  signIn.change({ emailForLinkAuth, emailLinkButtonDisabled: !EMAIL.test(emailForLinkAuth) });
}

export async function emailLinkAuthenticationSend(signIn: EmailSignInFlow): Promise<void> {
  const customerDetails = { mobile: signIn.mobile, email: signIn.state.emailForLinkAuth };
  try {
    const body = { customerDetails };
    await new APIService(API_URLS.sendEmailLink, { method: 'POST', hasOwn401: true, body }).sendRequest();
  } catch (error) {
    sendErrorToFirebase(`${error} EMAIL WITH CUSTOM LINK API FAIL`);
    signIn.change({ showEmailLinkSentModal: false });
    signIn.stay('Please try again');
    sendErrorToFirebase(`Error in emailLinkAuthenticationSend in EmailSignIn ${error}`);
    return;
  }
  const action = 'Action_EmailLinkSent';
  analytics.event(action);
  postHogCapture.tocuhEvent({ action, pageName: 'EmailSignIn' });
  signIn.change({ showLoader: false, showEmailLinkSentModal: true });
}

/**
 * Delay between closing one dialog and opening the next, because the phone can't open a dialog while another one is
 * closing.
 */
const BETWEEN_SHEETS_MS = 500;

/**
 * Handles a press on "Resend". The first time, the customer can send another link. The second time, the support dialog
 * opens.
 */
export async function resendLink(signIn: EmailSignInFlow): Promise<void> {
  const isFirst = signIn.state.stage === EmailLinkStage.FIRST_SEND;
  signIn.change({
    showEmailLinkSentModal: false,
    ...(isFirst && { emailUsHeading: 2, stage: EmailLinkStage.SECOND_SEND }),
  });
  await sleep(BETWEEN_SHEETS_MS);
  if (isFirst) onPressSendEmail(signIn);
  else signIn.change({ showEmailUs: true });
}

/** Prefixes of the links that the launch screen has already handled: links to pages and referral links. */
const handledPrefixes = [
  `https://${thirdPartyConfig.dynamicLinkHost}/?link=${settings.webUrl}?page`,
  `${settings.webUrl}/?zqvReferralCode`,
];

/** Verifies the email ID with the link that the customer has opened in the email. */
export async function handleDynamicLink(signIn: EmailSignInFlow, { url }: { url: string }): Promise<void> {
  const { emailForLinkAuth } = signIn.state;
  EventLogger.statusEvent({ statusKey: 'EMAIL_LINK_SIGNUP_START', statusValue: emailForLinkAuth });
  // Ignores all links that aren't login links, such as payment links.
  if (handledPrefixes.some((prefix) => url.startsWith(prefix)) || !identity.isEmailLink(url)) return;
  if (!emailForLinkAuth) {
    logStatus('FIREBASE_EXPIRED_LINK');
    signIn.say('Please sign in with a new link');
    return;
  }

  signIn.change({
    showEmailLinkAuthModal: false,
    showLoader: true,
    loaderText: 'Verifying your email credentials',
  });
  logStatus('START');
  let user: IdentityUser;
  try {
    user = await identity.signInWithEmailLink(emailForLinkAuth, url);
  } catch (error) {
    logStatus('FIREBASE_AUTH_ERROR', { statusValue: error });
    signIn.change({
      showEmailLinkAuthModal: false,
      showEmailLinkSentModal: false,
      showLoader: false,
      errorModalState: true,
    });
    return;
  }
  signIn.change({ showEmailLinkSentModal: false });
  logStatus('FIREBASE_AUTH_COMPLETE');
  await proceedWith(signIn, user);
}

const logStatus = (status: string, details?: { statusValue: unknown }) =>
  EventLogger.statusEvent({ statusKey: 'EMAIL_LINK_FIREBASE', status, ...details });
