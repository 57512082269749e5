import { objectAt, stringAt } from '../../core/helpers/lookups';
import { olderSecureStore } from '../../platform/secureStore';

// Access token of the older UPI service. Earlier app versions may have stored other login data under the same storage
// key, "TOKEN_OBJECT". `readPspToken` ignores this data.

export interface PspToken extends Record<string, unknown> {
  access_token: string;
  refresh_token?: string;
}

type Item = 'TOKEN_OBJECT' | 'UPI' | 'UPI_STATUS';

async function read(item: Item): Promise<Record<string, unknown> | undefined> {
  try {
    return objectAt('', JSON.parse((await olderSecureStore.getString(item)) ?? 'null'));
  } catch {
    return undefined;
  }
}

export async function readPspToken(): Promise<PspToken | undefined> {
  const token = await read('TOKEN_OBJECT');
  return stringAt('access_token', token) ? (token as PspToken) : undefined;
}
export const keepPspToken = (token: PspToken) =>
  olderSecureStore.setString('TOKEN_OBJECT', JSON.stringify(token));

/** Returns the customer's UPI ID in the older UPI service, or undefined if there is none. */
export const readUpiId = async () => stringAt('verificationOutputDetails.customerVpa', await read('UPI'));

/**
 * Stores the customer's UPI ID of the older UPI service on the phone, together with the verification response `answer`.
 */
export async function keepUpiId(answer: unknown, customerVpa: string): Promise<void> {
  const details = { ...objectAt('verificationOutputDetails', answer), customerVpa };
  const text = JSON.stringify({ ...objectAt('', answer), verificationOutputDetails: details });
  await olderSecureStore.setString('UPI', text);
  await olderSecureStore.setString('UPI_STATUS', 'COMPLETED');
}

/** Deletes all data of the older UPI service, so that the next customer on this phone can't pay with it. */
export async function forgetPsp(): Promise<void> {
  const items: readonly Item[] = ['TOKEN_OBJECT', 'UPI', 'UPI_STATUS'];
  await Promise.all(items.map((item) => olderSecureStore.remove(item)));
}
