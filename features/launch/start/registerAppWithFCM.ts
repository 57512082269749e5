import { checkForKey } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { keyValueStore } from '../../../platform/keyValueStore';
import { os } from '../../../platform/os';
import { push } from '../../../platform/push';
import { PUSH_TOKEN_KEY, sendPushToken } from '../../../shared/launch/router/pushToken';

async function requestPermission(): Promise<void> {
  try {
    if ((await push.hasPermission()) !== -1) return;
    await push.requestPermission({ alert: true, badge: true, sound: true });
  } catch (error) {
    sendErrorToFirebase(`Error in requestPermission in FirstScreen ${error}`);
  }
}

/** Returns the push token, or null if the phone has none. The app also works without push notifications. */
async function fetchToken(): Promise<string | null> {
  try {
    return await push.getToken();
  } catch (error) {
    // A newer call of `getToken` has replaced this call and gets the token instead.
    if (checkForKey('code', error, true) === 'E_PROMISE_REPLACED') return null;
    sendErrorToFirebase(
      `In reject in getToken in registerAppWithFcm in FirstScreen in ${os.name === 'ios' ? 'iOS' : 'Android'}: push messages are off, ${error}`,
    );
    return null;
  }
}

/**
 * Fetches the push token, and sends it to the backend if it has changed. Until the phone returns the token, the session
 * contains the stored token. Throws if the phone's storage can't be read.
 */
export async function registerAppWithFCM(): Promise<void> {
  const { fcmToken } = GLOBAL_DATA;
  // The app doesn't wait for the notification permission, because iPhones return a push token without it. The
  // permission only allows the app to show notifications.
  if (os.name === 'ios') requestPermission();
  const stored = await keyValueStore.get(PUSH_TOKEN_KEY);
  fcmToken[0] ??= stored;
  const token = await fetchToken();
  if (token === null || token === fcmToken[0]) return;
  fcmToken[0] = token;
  if (stored === null) await keyValueStore.set(PUSH_TOKEN_KEY, token);
  await sendPushToken();
}
