import type { IdentityUser } from '../../../../platform/identity';
import type { SignIn } from '../signIn/SignIn';
import { verifyEmail } from '../verification/verifyEmail';
import { setProfilePic } from './setProfilePic';

/** Every proof of the identity service ends here: the address goes to the verification. */
export async function proceedWith(
  signIn: SignIn,
  { email, uid, photoURL }: Pick<IdentityUser, 'email' | 'uid' | 'photoURL'>,
): Promise<void> {
  setProfilePic(photoURL);
  signIn.change({
    userSignedInEmail: email,
    userIdentityUid: uid,
    usedExtraAuthSignIn: false,
    showLoader: true,
  });
  await verifyEmail(signIn);
}
