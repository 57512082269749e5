/*
 * Simulates signing in with Google, Apple, Microsoft and Yahoo by letting the customer pick one of
 * `phone.accounts` in a dialog. Google and Apple hand the account's `uid` to the app as the token,
 * and `simulatedIdentity.signIn` finds the account by that token again and makes it the current
 * user. The picked Google account and the current user are module state, which a reset of the
 * phone clears. For Google, `signIn` has to succeed before `tokens` is called.
 */
import { Platform, Pressable, StyleSheet } from 'react-native';
import { settings } from '../../core/settings';
import {
  type AppleButtonProps,
  type AppleSignIn,
  AppleSignInError,
  appleSignIn,
} from '../../platform/appleSignIn';
import type { ExtraAuth } from '../../platform/extraAuth';
import { type GoogleSignIn, GoogleSignInError } from '../../platform/googleSignIn';
import type { Identity, IdentityUser } from '../../platform/identity';
import { Text } from '../../ui/Text';
import { type PhoneAccount, phone, whenReset } from './phone';
import { ask } from './questions';

const CANCEL = 'Cancel';
const SHARE = 'Share My Email';
const HIDE = 'Hide My Email';

/**
 * The answer is looked up as an email, so "Cancel" gives undefined. If two accounts share an
 * email, the first one wins. In unit tests `ask` returns the first email at once, or "Cancel" if
 * the phone has no accounts.
 */
async function choose(provider: string): Promise<PhoneAccount | undefined> {
  const emails = phone.accounts.map(({ email }) => email);
  const chosen = await ask(
    { title: `Choose your ${provider} account`, choices: [...emails, CANCEL] },
    emails[0] ?? CANCEL,
  );
  return phone.accounts.find(({ email }) => email === chosen);
}

let googleAccount: PhoneAccount | undefined;
let current: IdentityUser | null = null;
whenReset(() => {
  googleAccount = undefined;
  current = null;
});

/**
 * Replaces the former user. An account without `emailVerified` counts as verified.
 */
function enter({ email, uid, emailVerified = true }: PhoneAccount): IdentityUser {
  current = { email, uid, emailVerified, photoURL: null, providerData: [{ email }] };
  return current;
}

/** Returns the email ID that Apple gives to the app: a relay address if the customer uses "Hide My Email". */
const appleAddressOf = ({ email, hidden }: PhoneAccount) =>
  hidden ? `k7x2m9@${settings.appleRelayDomains[0]}` : email;

/** Finds the account that an identity token belongs to. In the sandbox, the identity token is the account's `uid`. */
function accountOf(token: string): PhoneAccount {
  const account = phone.accounts.find(({ uid }) => uid === token);
  if (!account) throw new Error('No account of this phone has that token');
  return account;
}

export const simulatedGoogleSignIn: GoogleSignIn = {
  configure() {},
  async signIn() {
    // Stored before the check, so cancelling also forgets an account chosen earlier, and `tokens`
    // then fails until the next successful `signIn`.
    googleAccount = await choose('Google');
    if (!googleAccount) throw new GoogleSignInError('cancelled');
  },
  async tokens() {
    if (!googleAccount) throw new GoogleSignInError('other', 'No account was chosen');
    return { idToken: googleAccount.uid, accessToken: googleAccount.uid };
  },
  async signOut() {
    googleAccount = undefined;
  },
};

const AppleButton = ({ onPress, ...size }: AppleButtonProps) => (
  <Pressable accessibilityRole="button" onPress={onPress} style={[styles.apple, size]}>
    <Text style={styles.appleText}>Continue with Apple</Text>
  </Pressable>
);

/**
 * True on a real iPhone. Browsers and unit tests need the simulated button, although the platform of unit tests is "ios"
 * too.
 */
const hasAppleButton = Platform.OS === 'ios' && process.env.NODE_ENV !== 'test';

export const simulatedAppleSignIn: AppleSignIn = {
  Button: hasAppleButton ? appleSignIn.Button : AppleButton,
  async request(operation) {
    // A logout opens no dialog and returns an empty credential.
    if (operation === 'logout') return { identityToken: null, nonce: '', email: null, user: '' };
    const account = await choose('Apple');
    if (!account) throw new AppleSignInError('CANCELED');
    const choice = await ask(
      { title: 'Sign in with Apple', text: account.email, choices: [SHARE, HIDE] },
      account.hidden ? HIDE : SHARE,
    );
    // Kept on the phone's account because `simulatedIdentity.signIn` gets just the token and works
    // out the address again from `hidden`. Without this line, the current user could have another
    // email than the one returned here. It also decides the answer of the next request in unit
    // tests.
    account.hidden = choice === HIDE;
    return { identityToken: account.uid, nonce: 'nonce', email: appleAddressOf(account), user: account.uid };
  },
  credentialState: async (user) =>
    phone.accounts.some(({ uid }) => uid === user) ? 'AUTHORIZED' : 'REVOKED',
};

/**
 * Cancelling doesn't throw here, unlike with Google and Apple: both fields are then null.
 */
const prove = async (provider: string) => {
  const account = await choose(provider);
  return { email: account?.email ?? null, uid: account?.uid ?? null };
};

export const simulatedExtraAuth: ExtraAuth = {
  invokeMicrosoftAuth: () => prove('Microsoft'),
  invokeYahooAuth: () => prove('Yahoo'),
};

/** Replaces the functions of `identity` that send requests to the login provider. */
export const simulatedIdentity: Pick<Identity, 'signInWithEmailLink' | 'signIn' | 'currentUser'> = {
  // A link whose URL contains "expired" fails, which lets testers try that case. The `uid` is
  // derived from the email, so signing in again with the same email gives the same `uid`.
  async signInWithEmailLink(email, url) {
    if (url.includes('expired')) throw new Error('The link has expired');
    return enter({ email, uid: `mailed-${email}` });
  },
  async signIn({ providerId, idToken }) {
    const account = accountOf(idToken);
    // Apple sign-in may replace the email with the relay address, but keeps the account's `uid`.
    // Other providers get the account unchanged.
    return enter(providerId === 'apple.com' ? { ...account, email: appleAddressOf(account) } : account);
  },
  currentUser: () => current,
};

// These styles don't follow the app's design, because they represent Apple's button.
const styles = StyleSheet.create({
  apple: { alignItems: 'center', justifyContent: 'center', backgroundColor: '#000000' },
  appleText: { fontSize: 20, fontWeight: '600', color: '#FFFFFF' },
});
