import type { IdentityUser } from '../../../../platform/identity';
import { ProfileState } from '../../../../shared/support/profile/ProfileState';
import type { EmailSignInFlow } from '../EmailSignInFlow';
import { verifyEmail } from '../verifyEmail';

/**
 * Continues with a verified email address, from any provider or from a link: stores the address in the state and sends
 * it to the backend.
 */
export async function proceedWith(
  signIn: EmailSignInFlow,
  { email, uid, photoURL }: Pick<IdentityUser, 'email' | 'uid' | 'photoURL'>,
  { usedExtraAuthSignIn = false } = {},
): Promise<void> {
  // The picture is only kept in memory, until the backend has confirmed that the address belongs to this customer.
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
