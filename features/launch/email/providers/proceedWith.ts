import type { IdentityUser } from '../../../../platform/identity';
import { keyValueStore } from '../../../../platform/keyValueStore';
import type { SignIn } from '../SignIn';
import { verifyEmail } from '../verifyEmail';

/** Every proof of an address ends here: it goes to the verification. */
export async function proceedWith(
  signIn: SignIn,
  { email, uid, photoURL }: Pick<IdentityUser, 'email' | 'uid' | 'photoURL'>,
  { usedExtraAuthSignIn = false } = {},
): Promise<void> {
  setProfilePic(photoURL);
  signIn.change({
    userSignedInEmail: email,
    userIdentityUid: uid,
    usedExtraAuthSignIn,
    selectedEmail: email ?? '',
    showLoader: true,
  });
  await verifyEmail(signIn);
}

/** Keeps the picture of the account that proved the address. An earlier customer's must not stay. */
function setProfilePic(photoURL: string | null): void {
  const key = 'profilePic';
  const done = photoURL ? keyValueStore.set(key, photoURL) : keyValueStore.remove(key);
  done.catch(() => {}); // A missing picture stops nobody.
}
