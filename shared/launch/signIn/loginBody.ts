import { authSession } from '../../../core/session/authSession';
import { push } from '../../../platform/push';

/** The kind of a secret: the PIN, or the one that stands for the customer's biometrics. */
export type IdentifierType = 'PIN' | 'FINGERPRINT';

export interface Credentials {
  authToken: string | null;
  custNo: string | null;
  secret: string | null;
}

/** The launch names this installation; a phone that was woken for one confirmation has not passed it. */
export const instanceIdNow = async () => authSession.instanceId ?? (await push.getInstallationId());

export async function loginBody(identifierType: IdentifierType, credentials: Credentials) {
  const { authToken, custNo, secret } = credentials;
  const instanceId = await instanceIdNow();
  return { identity: { identifierType, authToken, instanceId, customerNo: custNo }, secret };
}
