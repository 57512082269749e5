/*
 * Signs in with Google through `chooseAccount` and keeps the received tokens in memory. `signIn`
 * has to succeed before `tokens` is called, and `signOut` forgets the result. Errors from the
 * chooser reach the caller as a `GoogleSignInError`.
 */
import type { AccountTokens } from './accountChooser';
import { os } from './os';
import { PlatformError } from './PlatformError';
import { thirdPartyConfig } from './thirdPartyConfig';

export type GoogleSignInFailure = 'cancelled' | 'inProgress' | 'playServicesMissing' | 'other';
export class GoogleSignInError extends PlatformError<GoogleSignInFailure> {}

export interface GoogleSignIn {
  configure(options: { webClientId: string; offlineAccess: boolean }): void;
  /** Opens the account chooser. Rejects with a `GoogleSignInError`. */
  signIn(): Promise<void>;
  tokens(): Promise<AccountTokens>;
  signOut(): Promise<void>;
}

/**
 * Keeps the earlier tokens if a later `signIn` fails, because the assignment happens only after
 * `chooseAccount` resolves.
 */
let chosen: AccountTokens | null = null;

/**
 * Passes on just two kinds. A `PlatformError` of the kind 'missing', for example, becomes 'other',
 * as does an ordinary `Error`.
 */
const kindOf = (error: unknown): GoogleSignInFailure =>
  error instanceof PlatformError && (error.kind === 'cancelled' || error.kind === 'inProgress')
    ? error.kind
    : 'other';

export const googleSignIn: GoogleSignIn = {
  // `configure` does nothing, because `signIn` reads the client ids from `thirdPartyConfig` and the app needs no
  // offline access.
  configure() {},
  async signIn() {
    const { googleIosClientId, googleAndroidClientId } = thirdPartyConfig;
    try {
      const { chooseAccount } = await import('./accountChooser');
      chosen = await chooseAccount({
        clientId: os.name === 'ios' ? googleIosClientId : googleAndroidClientId,
        authorizationEndpoint: 'https://accounts.google.com/o/oauth2/v2/auth',
        tokenEndpoint: 'https://oauth2.googleapis.com/token',
      });
    } catch (error) {
      throw new GoogleSignInError(kindOf(error), error instanceof Error ? error.message : undefined);
    }
  },
  async tokens() {
    if (!chosen) throw new GoogleSignInError('other', 'No account was chosen');
    return chosen;
  },
  async signOut() {
    // Only clears the variable and sends no request to Google.
    chosen = null;
  },
};
