import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { SecuredStore } from '../../../core/storage/SecuredStore';
import { keyValueStore } from '../../../platform/keyValueStore';
import { hasBiometrics } from './hasBiometrics';
import type { TokenObject } from './TokenObject';

/** Login page for a customer who has signed up on this phone, with the parameters of the page. */
export type SignInRoute =
  | [name: 'AppPinLogin', params: { fingerPrintEnabled: boolean }]
  | [name: 'FingerPrintLogin' | 'MobileNumber', params?: undefined];

/**
 * Reads a value from `SecuredStore`. Older app versions have stored the value in `keyValueStore`, so the first read
 * copies the value from there.
 */
export async function getPinSetValue(key: string): Promise<unknown> {
  const secured = await SecuredStore.get(key);
  if (secured !== null) return secured;
  const plain = await keyValueStore.get(key);
  // Copies the value to `SecuredStore`. An error is ignored, because the next read tries to copy the value again.
  if (plain !== null) await SecuredStore.set(key, plain).catch(() => {});
  return plain;
}

/**
 * Returns the login page for this phone. If the stored data is invalid or can't be read, the customer must verify the
 * mobile number again.
 */
export async function checkAppPinStatus(tokens: TokenObject): Promise<SignInRoute> {
  try {
    const pinSet = await getPinSetValue('APP_PIN_SET');
    if (pinSet === null) sendErrorToFirebase('APP_PIN_SET not found in checkAppPinStatus');
    if (pinSet !== '1' && pinSet !== '2') return ['MobileNumber'];
    const usesBiometrics = pinSet === '2' && Boolean(tokens.fingerPrintPin) && hasBiometrics();
    return usesBiometrics ? ['FingerPrintLogin'] : ['AppPinLogin', { fingerPrintEnabled: false }];
  } catch (error) {
    sendErrorToFirebase(`Error in checkAppPinStatus in FirstScreen ${error}`);
    return ['MobileNumber'];
  }
}
