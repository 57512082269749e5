import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { authSession } from '../../../core/session/authSession';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { keyValueStore } from '../../../platform/keyValueStore';
import { os } from '../../../platform/os';
import { reportSideLoad } from './reportSideLoad';
import { initZetaAndRefreshToken } from './zeta';

/** Storage key of the last push token that the backend and the card processor have received. */
export const PUSH_TOKEN_KEY = 'fcmToken';

/**
 * Stores a new push token and sends it to the backend. If no customer is logged in, the token is sent after the next
 * login.
 */
export function storePushToken(token: string): Promise<void> {
  GLOBAL_DATA.fcmToken[0] = token;
  return sendPushToken();
}

/** Sends the push token to the backend, and to the card processor if the token is new. */
export async function sendPushToken(): Promise<void> {
  const token = GLOBAL_DATA.fcmToken[0];
  if (token === null || !authSession.sessionId) return;
  refreshDeviceToken(token);
  try {
    if ((await keyValueStore.get(PUSH_TOKEN_KEY)) === token) return;
    // Only stores the token if the card processor has received it. Otherwise the app sends the token again after the
    // next login, because the processor would keep sending purchases to the phone's old push token.
    if (await initZetaAndRefreshToken()) await keyValueStore.set(PUSH_TOKEN_KEY, token);
  } catch (error) {
    reportSideLoad('storing the fcmToken', error);
  }
}

async function refreshDeviceToken(token: string): Promise<void> {
  try {
    const body = { [`${os.name}FcmToken`]: token };
    const { status } = await apiFetchInstance(API_URLS.refreshDeviceToken, 'POST', body, { hasOwn401: true });
    if (status === 401 || status === 500)
      sendErrorToFirebase(`Response ${status} in registerAppWithFcm in StatusScreen`);
  } catch (error) {
    reportSideLoad('registerAppWithFcm', error);
  }
}
