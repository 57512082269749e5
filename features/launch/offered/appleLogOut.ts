import { appleSignIn } from '../../../platform/appleSignIn';
import type { EmailSignInFlow } from '../email/EmailSignInFlow';
import { TRY_LATER } from '../email/providers/appleSignIn';

/** Logs out of Apple. If Apple has revoked the customer's login, the verified email ID is cleared. */
export async function appleLogOut(signIn: EmailSignInFlow): Promise<void> {
  try {
    const { user } = await appleSignIn.request('logout');
    if ((await appleSignIn.credentialState(user)) !== 'REVOKED') return;
    signIn.change({ userSignedInEmail: null, userIdentityUid: null, showLoader: false });
  } catch {
    signIn.stay(TRY_LATER);
  }
}
