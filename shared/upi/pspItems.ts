import { objectAt, stringAt } from '../../core/helpers/lookups';
import { olderSecureStore } from '../../platform/secureStore';

// What this flow keeps on the phone, in the store of earlier versions of the app. A sign-in of theirs may lie under
// the same "TOKEN_OBJECT", which is no token here.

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

/** The customer's UPI ID in this flow; nothing where there is none. */
export const readUpiId = async () => stringAt('verificationOutputDetails.customerVpa', await read('UPI'));

/** Keeps the answer that made the UPI ID, and that it is whole. */
export async function keepUpiId(answer: unknown, customerVpa: string): Promise<void> {
  const details = { ...objectAt('verificationOutputDetails', answer), customerVpa };
  const text = JSON.stringify({ ...objectAt('', answer), verificationOutputDetails: details });
  await olderSecureStore.setString('UPI', text);
  await olderSecureStore.setString('UPI_STATUS', 'COMPLETED');
}

/** The next customer of this phone must not pay with them. */
export async function forgetPsp(): Promise<void> {
  const items: readonly Item[] = ['TOKEN_OBJECT', 'UPI', 'UPI_STATUS'];
  await Promise.all(items.map((item) => olderSecureStore.remove(item)));
}
