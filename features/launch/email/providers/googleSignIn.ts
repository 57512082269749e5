/*
 * Gets a Google account from the customer, turns its tokens into a credential for the identity
 * service and hands the resulting user to proceedWith. A failure in any of these three calls lands
 * in the one catch, which logs it and ends the attempt on the page with a text.
 */
import { sendErrorToFirebase } from '../../../../core/logging/sendErrorToFirebase';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import {
  GoogleSignInError,
  type GoogleSignInFailure,
  googleSignIn as google,
} from '../../../../platform/googleSignIn';
import { type IdentityUser, identity } from '../../../../platform/identity';
import type { EmailSignInFlow } from '../EmailSignInFlow';
import { proceedWith } from './proceedWith';

const messages: Record<GoogleSignInFailure, string> = {
  cancelled: 'Sign In Cancelled',
  inProgress: 'In Progress',
  playServicesMissing: 'Play Service Not Available',
  other: 'Please try after some time',
};

export async function googleSignIn(signIn: EmailSignInFlow): Promise<void> {
  let user: IdentityUser;
  try {
    await google.signIn();
    signIn.change({ loaderText: 'Verifying your email credentials' });
    const { idToken, accessToken } = await google.tokens();
    user = await identity.signIn(identity.googleCredential(idToken, accessToken));
  } catch (error) {
    sendErrorToFirebase(`Error in googleSignIn ${error}`);
    // Only a GoogleSignInError has a kind to look up; anything else that was thrown gets the text
    // of 'other'.
    return signIn.stay(messages[error instanceof GoogleSignInError ? error.kind : 'other']);
  }
  const { email, emailVerified } = user;
  // Checked before GLOBAL_DATA is written, so a missing or unconfirmed address never gets stored
  // there.
  if (!email || !emailVerified) return signIn.stay(messages.other);
  GLOBAL_DATA.userSignedInEmail = email;
  await proceedWith(signIn, user);
}
