import type { IdentityUser } from '../../../../platform/identity';
import { ProfileState } from '../../../../shared/support/profile/ProfileState';
import type { EmailSignInFlow } from '../EmailSignInFlow';
import { verifyEmail } from '../verifyEmail';

/**
 * Sends a verified email ID to the backend. This is the last step of the login with every email provider and with a
 * login link.
 */
export async function proceedWith(
  signIn: EmailSignInFlow,
  { email, uid, photoURL }: Pick<IdentityUser, 'email' | 'uid' | 'photoURL'>,
  { usedExtraAuthSignIn = false } = {},
): Promise<void> {
  // Keeps the profile picture in memory. It is only stored on the phone after the backend has confirmed that the email
  // ID belongs to the customer.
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
