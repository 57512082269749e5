import { googleSignIn as google } from '../../../../platform/googleSignIn';
import type { SignIn } from '../signIn/SignIn';

/** Forgets the account, so that the next sign-in asks which one to take. */
export async function googleSignOut(signIn: SignIn): Promise<void> {
  try {
    await google.signOut();
    signIn.change({ userSignedInEmail: null, userIdentityUid: null, showLoader: false });
  } catch {
    signIn.stay('Please try after sometime');
  }
}
