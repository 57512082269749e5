import * as apple from 'expo-apple-authentication';
import type { ComponentType } from 'react';
import { PlatformError } from './PlatformError';
import { randomId } from './randomId';

type AppleSignInFailure = 'CANCELED' | 'FAILED' | 'INVALID_RESPONSE' | 'NOT_HANDLED' | 'UNKNOWN';
export class AppleSignInError extends PlatformError<AppleSignInFailure> {}

export type AppleCredentialState = 'AUTHORIZED' | 'NOT_FOUND' | 'REVOKED';

export interface AppleAnswer {
  identityToken: string | null;
  nonce: string;
  /**
   * Email address of the Apple account. Null if Apple returns no address. A customer who hides their address gets a
   * relay address of Apple.
   */
  email: string | null;
  user: string;
}

export interface AppleButtonProps {
  onPress: () => void;
  width: number;
  height: number;
  borderRadius: number;
}

export interface AppleSignIn {
  /** Apple's own button "Continue with Apple". Renders nothing in a browser. */
  Button: ComponentType<AppleButtonProps>;
  /** Requests the email address and the full name for a login. Rejects with an `AppleSignInError`. */
  request(operation: 'login' | 'logout', user?: string): Promise<AppleAnswer>;
  credentialState(user: string): Promise<AppleCredentialState>;
}

const failures: Record<string, AppleSignInFailure> = {
  ERR_REQUEST_CANCELED: 'CANCELED',
  ERR_REQUEST_FAILED: 'FAILED',
  ERR_INVALID_RESPONSE: 'INVALID_RESPONSE',
  ERR_REQUEST_NOT_HANDLED: 'NOT_HANDLED',
};

let lastUser = '';

function asAppleError(error: unknown): AppleSignInError {
  const code = error instanceof Error && 'code' in error ? String(error.code) : '';
  return new AppleSignInError(
    failures[code] ?? 'UNKNOWN',
    error instanceof Error ? error.message : undefined,
  );
}

/**
 * Returns the email address in the identity token. Apple returns the address separately only at the first login, but
 * the token always contains the address.
 */
function emailIn(identityToken: string | null): string | null {
  try {
    const [, claims = ''] = identityToken?.split('.') ?? [];
    const { email } = JSON.parse(atob(claims.replace(/-/g, '+').replace(/_/g, '/')));
    return typeof email === 'string' ? email : null;
  } catch {
    return null;
  }
}

export const appleSignIn: AppleSignIn = {
  Button: ({ onPress, width, height, borderRadius }) => (
    <apple.AppleAuthenticationButton
      buttonType={apple.AppleAuthenticationButtonType.CONTINUE}
      buttonStyle={apple.AppleAuthenticationButtonStyle.BLACK}
      cornerRadius={borderRadius}
      onPress={onPress}
      // Without a width and a height, the native button is invisible.
      style={{ width, height }}
    />
  ),
  async request(operation, user = lastUser) {
    try {
      const { digestStringAsync, CryptoDigestAlgorithm } = await import('expo-crypto');
      if (operation === 'logout') {
        const answer = await apple.signOutAsync({ user });
        return { identityToken: null, nonce: '', email: null, user: answer.user };
      }
      // Apple signs the hash of the nonce. The server that verifies the token gets the nonce itself.
      const nonce = randomId.uuid();
      const { FULL_NAME, EMAIL } = apple.AppleAuthenticationScope;
      const answer = await apple.signInAsync({
        requestedScopes: [EMAIL, FULL_NAME],
        nonce: await digestStringAsync(CryptoDigestAlgorithm.SHA256, nonce),
      });
      lastUser = answer.user;
      const { identityToken, email } = answer;
      return { identityToken, nonce, email: email ?? emailIn(identityToken), user: answer.user };
    } catch (error) {
      throw asAppleError(error);
    }
  },
  async credentialState(user) {
    const states = apple.AppleAuthenticationCredentialState;
    const state = await apple.getCredentialStateAsync(user).catch((error) => {
      throw asAppleError(error);
    });
    if (state === states.AUTHORIZED) return 'AUTHORIZED';
    return state === states.REVOKED ? 'REVOKED' : 'NOT_FOUND';
  },
};
