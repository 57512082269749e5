/*
 * Signs a customer in at the identity service, with the code from an email link or with a
 * provider's token. Both ways first exchange their proof for an ID token through `ask`, and then
 * `enter` uses that token to look up the account. The account found is kept in `current`, which
 * `currentUser` returns. Nothing is written to storage, so a restarted app begins without a user.
 */
import { fetchWithTimeout } from './fetchWithTimeout';
import { PlatformError } from './PlatformError';
import { thirdPartyConfig } from './thirdPartyConfig';

export interface IdentityUser {
  email: string | null;
  uid: string;
  emailVerified: boolean;
  photoURL: string | null;
  providerData: { email: string | null }[];
}

export interface Credential {
  providerId: 'google.com' | 'apple.com' | 'microsoft.com' | 'yahoo.com';
  idToken: string;
  accessToken?: string;
  nonce?: string;
}

/**
 * Verifies that an email address belongs to the customer, by a link in an email or by a login with Google, Apple,
 * Microsoft or Yahoo.
 */
export interface Identity {
  isEmailLink(url: string): boolean;
  signInWithEmailLink(email: string, url: string): Promise<IdentityUser>;
  googleCredential(idToken: string, accessToken?: string): Credential;
  appleCredential(identityToken: string, nonce?: string): Credential;
  signIn(credential: Credential): Promise<IdentityUser>;
  currentUser(): IdentityUser | null;
}

interface Account {
  localId: string;
  email?: string;
  emailVerified?: boolean;
  photoUrl?: string;
  providerUserInfo?: { email?: string }[];
}

/**
 * Changes only after a successful lookup, so a failed login leaves the previous user in place.
 */
let current: IdentityUser | null = null;

/**
 * Rejects with the kind 'missing' before any request if the configuration is incomplete, and with
 * 'refused' for a status outside 200 to 299. Network errors and timeouts pass through unchanged.
 */
async function ask<Answer>(operation: string, body: Record<string, unknown>): Promise<Answer> {
  const { identityUrl, identityKey } = thirdPartyConfig;
  if (!identityUrl || !identityKey)
    throw new PlatformError('missing', 'The URL or the key of the identity service is missing');
  const url = `${identityUrl}/v1/accounts:${operation}?key=${encodeURIComponent(identityKey)}`;
  const headers = { 'Content-Type': 'application/json' };
  const response = await fetchWithTimeout(url, { method: 'POST', headers, body: JSON.stringify(body) });
  if (!response.ok)
    throw new PlatformError('refused', `The identity service returned the status ${response.status}`);
  return response.json();
}

async function enter({ idToken }: { idToken: string }): Promise<IdentityUser> {
  const { users } = await ask<{ users?: Account[] }>('lookup', { idToken });
  const account = users?.[0];
  if (!account) throw new PlatformError('refused', 'The identity service returned no account');
  // Optional fields that the service leaves out become null, false or an empty list.
  current = {
    email: account.email ?? null,
    uid: account.localId,
    emailVerified: account.emailVerified === true,
    photoURL: account.photoUrl ?? null,
    providerData: (account.providerUserInfo ?? []).map(({ email }) => ({ email: email ?? null })),
  };
  return current;
}

/**
 * Returns the one-time code of a login link from an email. The login link may be the `link` parameter of another link.
 */
function codeOf(url: string): string | null {
  try {
    const query = new URL(url).searchParams;
    if (query.get('mode') === 'signIn') return query.get('oobCode');
    // `get` has already decoded the parameter, so it can be parsed as a URL again. If the outer
    // link has no `mode` and its `link` holds a URL with `mode=signIn&oobCode=x7`, the second call
    // returns "x7".
    const inner = query.get('link');
    return inner ? codeOf(inner) : null;
  } catch {
    // `new URL` throws for text that isn't an absolute URL, which therefore counts as a link
    // without a code.
    return null;
  }
}

export const identity: Identity = {
  isEmailLink: (url) => codeOf(url) !== null,
  // Expects a URL that `isEmailLink` accepts, because otherwise the code is sent as null.
  signInWithEmailLink: async (email, url) =>
    enter(await ask('signInWithEmailLink', { email, oobCode: codeOf(url) })),
  googleCredential: (idToken, accessToken) => ({ providerId: 'google.com', idToken, accessToken }),
  appleCredential: (idToken, nonce) => ({ providerId: 'apple.com', idToken, nonce }),
  async signIn({ providerId, idToken, accessToken, nonce }) {
    // The credential travels as form-encoded text inside the JSON body, and `URLSearchParams`
    // escapes special characters in the tokens.
    const postBody = new URLSearchParams({ providerId, id_token: idToken });
    if (accessToken) postBody.set('access_token', accessToken);
    if (nonce) postBody.set('nonce', nonce);
    return enter(
      await ask('signInWithIdp', {
        postBody: postBody.toString(),
        requestUri: 'https://localhost',
        returnSecureToken: true,
      }),
    );
  },
  currentUser: () => current,
};
