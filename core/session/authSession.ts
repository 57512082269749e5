import { settings } from '../settings';

interface AuthSession {
  /** The token of signed-in requests. Null means that nobody is signed in; only `endSession` clears it. */
  sessionId: string | null;
  /** The id of this installation, sent with every sign-in. */
  instanceId: string | null;
  /** The client id for Google sign-in. */
  readonly webClientId: string;
}

export const authSession: AuthSession = {
  sessionId: null,
  instanceId: null,
  webClientId: settings.webClientId,
};
