import { authSession } from '../../../core/session/authSession';
import { push } from '../../../platform/push';

/** Type of the secret: the PIN, or the stored secret for biometrics. */
export type IdentifierType = 'PIN' | 'FINGERPRINT';

export interface Credentials {
  authToken: string | null;
  custNo: string | null;
  secret: string | null;
}

/**
 * Returns the id of this installation. `authSession` only has the id after the launch, which is skipped if the app was
 * started for a single confirmation.
 */
export const instanceIdNow = async () => authSession.instanceId ?? (await push.getInstallationId());

export async function loginBody(identifierType: IdentifierType, credentials: Credentials) {
  const { authToken, custNo, secret } = credentials;
  const instanceId = await instanceIdNow();
  return { identity: { identifierType, authToken, instanceId, customerNo: custNo }, secret };
}
