import { appleSignIn } from '../../../platform/appleSignIn';
import type { EmailSignInFlow } from '../email/EmailSignInFlow';
import { TRY_LATER } from '../email/providers/appleSignIn';

/** Forgets who came by Apple, once Apple has. */
export async function appleLogOut(signIn: EmailSignInFlow): Promise<void> {
  try {
    const { user } = await appleSignIn.request('logout');
    if ((await appleSignIn.credentialState(user)) !== 'REVOKED') return;
    signIn.change({ userSignedInEmail: null, userIdentityUid: null, showLoader: false });
  } catch {
    signIn.stay(TRY_LATER);
  }
}
