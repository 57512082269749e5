import { appleSignIn } from '../../../platform/appleSignIn';
import { TRY_LATER } from '../email/providers/appleSignIn';
import type { SignIn } from '../email/SignIn';

/** Forgets who came by Apple, once Apple has. */
export async function appleLogOut(signIn: SignIn): Promise<void> {
  try {
    const { user } = await appleSignIn.request('logout');
    if ((await appleSignIn.credentialState(user)) !== 'REVOKED') return;
    signIn.change({ userSignedInEmail: null, userIdentityUid: null, showLoader: false });
  } catch {
    signIn.stay(TRY_LATER);
  }
}
