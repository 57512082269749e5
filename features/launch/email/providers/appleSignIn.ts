import { sendErrorToFirebase } from '../../../../core/logging/sendErrorToFirebase';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { settings } from '../../../../core/settings';
import { analytics } from '../../../../platform/analytics';
import {
  type AppleAnswer,
  type AppleCredentialState,
  AppleSignInError,
  appleSignIn as apple,
} from '../../../../platform/appleSignIn';
import { type IdentityUser, identity } from '../../../../platform/identity';
import type { EmailSignInFlow } from '../EmailSignInFlow';
import { proceedWith } from './proceedWith';

export const TRY_LATER = 'Please try after some time';

/**
 * Logs in with Apple, even if the customer hides their email ID. `appleSignInNew` first explains how to share a hidden
 * email ID.
 */
export async function appleSignIn(signIn: EmailSignInFlow): Promise<void> {
  const answer = await askApple(signIn);
  if (answer) await enter(signIn, answer);
}

/** Logs in with Apple. If the email ID is hidden, the first attempt opens a page that explains how to share it. */
export async function appleSignInNew(signIn: EmailSignInFlow): Promise<void> {
  const answer = await askApple(signIn);
  if (!answer) return;
  const { email } = answer;
  const isHidden = !email || settings.appleRelayDomains.some((domain) => email.endsWith(`@${domain}`));
  if (isHidden && GLOBAL_DATA.appleIdHiddenCount === null) signIn.open('AppleIdUnhideSteps');
  else await enter(signIn, answer);
}

async function askApple(signIn: EmailSignInFlow): Promise<AppleAnswer | undefined> {
  // Apple's dialog needs a moment to open. Meanwhile, the customer could press the button again.
  if (signIn.isAskingApple) return undefined;
  signIn.isAskingApple = true;
  try {
    return await apple.request('login');
  } catch (error) {
    sendErrorToFirebase(`Error in onAppleButtonPress in EmailSignIn ${error}`);
    signIn.stay(TRY_LATER);
    return undefined;
  } finally {
    signIn.isAskingApple = false;
  }
}

async function enter(signIn: EmailSignInFlow, answer: AppleAnswer): Promise<void> {
  const { identityToken, nonce, user } = answer;
  let state: AppleCredentialState;
  let account: IdentityUser | undefined;
  try {
    state = await apple.credentialState(user);
    if (identityToken && state === 'AUTHORIZED') {
      signIn.change({ showLoader: true });
      account = await identity.signIn(identity.appleCredential(identityToken, nonce));
    }
  } catch (error) {
    return signIn.stay(messageOf(error));
  }
  if (!account) return signIn.stay(state === 'NOT_FOUND' ? 'Apple ID was not found.' : 'Please try again');

  const [provider] = account.providerData;
  if (!provider || !account.emailVerified) return signIn.stay(TRY_LATER);
  const { email } = provider;
  if (!email) return signIn.change({ showLoader: false, showAppleidHiddenModal: true });
  analytics.event('ASFBDATA', { userSignedInEmail: email });
  await proceedWith(signIn, { ...account, email });
}

function messageOf(error: unknown): string {
  if (!(error instanceof AppleSignInError)) return TRY_LATER;
  return error.kind === 'CANCELED' ? 'Apple ID log In Cancelled' : 'Apple ID log In Failed';
}
