import { getInstanceId } from '../../../core/device/getInstanceId';
import { sleep } from '../../../core/helpers/sleep';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { authSession } from '../../../core/session/authSession';
import { readInFront } from '../../../core/storage/readInFront';
import { SecuredStore } from '../../../core/storage/SecuredStore';
import { os } from '../../../platform/os';
import { push } from '../../../platform/push';
import { checkAppPinStatus, type SignInRoute } from '../../../shared/launch/signIn/checkAppPinStatus';
import type { TokenObject } from '../../../shared/launch/signIn/TokenObject';

export type WayIn =
  | SignInRoute
  | [name: 'LiteWelcome', params: { type: 'QVL' | 'QVL_NO_FD' }]
  | [name: 'WelcomeScreens' | 'FamilyWelcome' | 'NoNetwork' | 'ErrorScreen', params?: undefined];

/**
 * Returns the page that opens after the launch screen. It depends on the login data that is stored on this phone.
 * `product` is the card product of the link that started the app.
 */
export async function findWayIn(product: string | null): Promise<WayIn> {
  try {
    if (!(await getInstanceId())) return ['ErrorScreen'];
  } catch (error) {
    sendErrorToFirebase(`Error in getInstanceId in FirstScreen ${error}`);
    await replaceInstanceId();
    return ['MobileNumber'];
  }
  const tokens = await readInFront(() => SecuredStore.get<TokenObject>('TOKEN_OBJECT')).catch(() => null);
  if (!tokens || !Object.hasOwn(tokens, 'authToken')) return getWelcomeScreen(product);
  if (os.name === 'ios') await sleep(1000);
  return checkAppPinStatus(tokens);
}

/**
 * Replaces the stored installation id with the phone's current id for the next sign-up. Errors are ignored, because the
 * sign-up also works if the id isn't stored.
 */
async function replaceInstanceId(): Promise<void> {
  try {
    authSession.instanceId = await push.getInstallationId();
    await SecuredStore.set('iosInstanceId', authSession.instanceId);
  } catch (error) {
    sendErrorToFirebase(`Error in storing iosInstanceId in FirstScreen ${error}`);
  }
}

function getWelcomeScreen(product: string | null): WayIn {
  switch (product) {
    case 'QuorvelLite':
      return ['LiteWelcome', { type: 'QVL' }];
    case 'QuorvelLiteNoFd':
      return ['LiteWelcome', { type: 'QVL_NO_FD' }];
    case 'QuorvelFamily':
      return ['FamilyWelcome'];
    default:
      return ['WelcomeScreens'];
  }
}
