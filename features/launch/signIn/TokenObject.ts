import { SecuredStore } from '../../../core/storage/SecuredStore';
import { keyValueStore } from '../../../platform/keyValueStore';

/** What a sign-up leaves on the phone under "TOKEN_OBJECT". Every login brings the next token. */
export interface TokenObject {
  authToken: string | null;
  /** The secret that stands for the customer's biometrics; null where the PIN is the only way. */
  fingerPrintPin?: string | null;
}

/**
 * Keeps what a sign-up has brought. The new token has no PIN yet and an earlier one's doesn't open it: whoever
 * leaves before one is set begins with the number again.
 */
export async function keepPhoneToken(tokens: TokenObject): Promise<void> {
  const key = 'APP_PIN_SET';
  await Promise.all([SecuredStore.remove(key), keyValueStore.remove(key)]);
  await SecuredStore.set('TOKEN_OBJECT', tokens);
}
