import { authSession } from '../../../core/session/authSession';
import { push } from '../../../platform/push';

/** Type of the secret: the PIN, or the secret that the phone stores for biometrics. */
export type IdentifierType = 'PIN' | 'FINGERPRINT';

export interface Credentials {
  authToken: string | null;
  custNo: string | null;
  secret: string | null;
}

/**
 * Returns the id of this installation. If the app was only started to approve a purchase, `authSession` doesn't contain
 * the id yet.
 */
export const instanceIdNow = async () => authSession.instanceId ?? (await push.getInstallationId());

export async function loginBody(identifierType: IdentifierType, credentials: Credentials) {
  const { authToken, custNo, secret } = credentials;
  const instanceId = await instanceIdNow();
  return { identity: { identifierType, authToken, instanceId, customerNo: custNo }, secret };
}
