import { settings } from '../settings';

interface AuthSession {
  /**
   * Token for requests of the logged-in customer. Null if no customer is logged in. Call `endSession` to log out,
   * because it resets the customer's other data too.
   */
  sessionId: string | null;
  /** Id of this installation, which each login request sends. */
  instanceId: string | null;
  /** Web client id for Google sign-in. */
  readonly webClientId: string;
}

export const authSession: AuthSession = {
  sessionId: null,
  instanceId: null,
  webClientId: settings.webClientId,
};
