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
 * Returns the first page after the app start, depending on the data stored on this phone. `product` is the product that
 * a link has recommended.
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
 * Creates a new installation id, because the following sign-up needs one. The sign-up continues even if the id can't be
 * stored.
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
