import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { SecuredStore } from '../../../core/storage/SecuredStore';
import { keyValueStore } from '../../../platform/keyValueStore';
import { hasBiometrics } from './hasBiometrics';
import type { TokenObject } from './TokenObject';

/** The route on which a customer who signed up on this phone comes back in, and its parameters. */
export type SignInRoute =
  | [name: 'AppPinLogin', params: { fingerPrintEnabled: boolean }]
  | [name: 'FingerPrintLogin' | 'MobileNumber', params?: undefined];

/** An older version of the app kept the value in the plain store; it moves over when it is first read. */
export async function getPinSetValue(key: string): Promise<unknown> {
  const secured = await SecuredStore.get(key);
  if (secured !== null) return secured;
  const plain = await keyValueStore.get(key);
  // A phone without space still has the plain one.
  if (plain !== null) await SecuredStore.set(key, plain).catch(() => {});
  return plain;
}

/** Whatever is in doubt ends on the full sign-in. */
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
