import type { IdentityUser } from '../../../../platform/identity';
import { ProfileState } from '../../../../shared/support/profile/ProfileState';
import type { EmailSignInFlow } from '../EmailSignInFlow';
import { verifyEmail } from '../verifyEmail';

/** Every proof of an address ends here: it goes to the verification. */
export async function proceedWith(
  signIn: EmailSignInFlow,
  { email, uid, photoURL }: Pick<IdentityUser, 'email' | 'uid' | 'photoURL'>,
  { usedExtraAuthSignIn = false } = {},
): Promise<void> {
  // The phone keeps it once it is this customer's.
  ProfileState.profilePic = photoURL;
  signIn.change({
    userSignedInEmail: email,
    userIdentityUid: uid,
    usedExtraAuthSignIn,
    selectedEmail: email ?? '',
    showLoader: true,
  });
  await verifyEmail(signIn);
}
