import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { authSession } from '../../../core/session/authSession';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { keyValueStore } from '../../../platform/keyValueStore';
import { os } from '../../../platform/os';
import { reportSideLoad } from './reportSideLoad';
import { initZetaAndRefreshToken } from './zeta';

/** Where the last address is kept that the senders have: the phone may name another one by now. */
export const PUSH_ADDRESS_KEY = 'fcmToken';

/** The phone has a new address for push messages. While nobody is signed in, the next session tells it. */
export function takePushAddress(token: string): Promise<void> {
  GLOBAL_DATA.fcmToken[0] = token;
  return tellPushAddress();
}

/** Tells the backend where this phone gets its messages, and the card processor when that is new. */
export async function tellPushAddress(): Promise<void> {
  const token = GLOBAL_DATA.fcmToken[0];
  if (token === null || !authSession.sessionId) return;
  refreshDeviceToken(token);
  try {
    if ((await keyValueStore.get(PUSH_ADDRESS_KEY)) === token) return;
    // Else the next session tries again: purchases to approve would go to the old one for good.
    if (await initZetaAndRefreshToken()) await keyValueStore.set(PUSH_ADDRESS_KEY, token);
  } catch (error) {
    reportSideLoad('storing the fcmToken', error);
  }
}

async function refreshDeviceToken(token: string): Promise<void> {
  try {
    const body = { [`${os.name}FcmToken`]: token };
    const { status } = await apiFetchInstance(API_URLS.refreshDeviceToken, 'POST', body);
    if (status === 500) sendErrorToFirebase('Response 500 in registerAppWithFcm in StatusScreen');
  } catch (error) {
    reportSideLoad('registerAppWithFcm', error);
  }
}
