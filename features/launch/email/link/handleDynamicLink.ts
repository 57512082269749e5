/*
 * Finishes the email login when a link opens the app: it filters out links handled elsewhere,
 * signs in with the typed address and the link, and passes the user to `proceedWith`. The address
 * must still be in the state of `signIn`, because the link is verified against it.
 */
import { EventLogger } from '../../../../core/logging/EventLogger';
import { settings } from '../../../../core/settings';
import { type IdentityUser, identity } from '../../../../platform/identity';
import { outsideServices } from '../../../../platform/outsideServices';
import { proceedWith } from '../providers/proceedWith';
import type { SignIn } from '../signIn/SignIn';

/** Website pages and referrals: the launch screen has followed them already. */
const followedAtLaunch = [
  `https://${outsideServices.dynamicLinkHost}/?link=${settings.webUrl}?page`,
  `${settings.webUrl}/?zqvReferralCode`,
];

/** Takes the mailed sign-in link, with which the customer comes back into the app. */
export async function handleDynamicLink(signIn: SignIn, { url }: { url: string }): Promise<void> {
  const { emailForLinkAuth } = signIn.state;
  EventLogger.statusEvent({ statusKey: 'EMAIL_LINK_SIGNUP_START', statusValue: emailForLinkAuth });
  if (followedAtLaunch.some((prefix) => url.startsWith(prefix))) return;
  // Without the address the link can't be redeemed, so the customer is asked to start again.
  if (!emailForLinkAuth) {
    logStatus('FIREBASE_EXPIRED_LINK');
    signIn.say('Please sign in with a new link');
    return;
  }
  if (!identity.isEmailLink(url)) return;

  signIn.change({ showEmailLinkAuthModal: false, showLoader: true });
  logStatus('START');
  let user: IdentityUser;
  try {
    user = await identity.signInWithEmailLink(emailForLinkAuth, url);
  } catch (error) {
    logStatus('FIREBASE_AUTH_ERROR', error);
    // Clears the loader and both link sheets in the same change that raises the error.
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
  // Runs outside the `try`, so an error from here isn't reported as an expired link.
  await proceedWith(signIn, user);
}

/**
 * Leaves the `statusValue` key out altogether when there is no error.
 */
const logStatus = (status: string, error?: unknown) =>
  EventLogger.statusEvent({
    statusKey: 'EMAIL_LINK_FIREBASE',
    status,
    ...(error === undefined ? {} : { statusValue: error }),
  });
