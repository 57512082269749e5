import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { SecuredStore } from '../../../core/storage/SecuredStore';
import { keyValueStore } from '../../../platform/keyValueStore';
import { hasBiometrics } from './hasBiometrics';
import type { TokenObject } from './TokenObject';

/** Sign-in page for a customer who has signed up on this phone, with its parameters. */
export type SignInRoute =
  | [name: 'AppPinLogin', params: { fingerPrintEnabled: boolean }]
  | [name: 'FingerPrintLogin' | 'MobileNumber', params?: undefined];

/**
 * Reads a value from the secure store. Older app versions have stored it in the plain store, so it is copied on the
 * first read.
 */
export async function getPinSetValue(key: string): Promise<unknown> {
  const secured = await SecuredStore.get(key);
  if (secured !== null) return secured;
  const plain = await keyValueStore.get(key);
  // Ignores errors, because a phone without free space still has the value in the plain store.
  if (plain !== null) await SecuredStore.set(key, plain).catch(() => {});
  return plain;
}

/** Returns the sign-in page for this phone. In case of doubt or errors, returns the full sign-in. */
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
