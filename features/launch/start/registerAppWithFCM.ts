import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { keyValueStore } from '../../../platform/keyValueStore';
import { os } from '../../../platform/os';
import { push } from '../../../platform/push';

const KEY = 'fcmToken';

async function requestPermission(): Promise<void> {
  try {
    if ((await push.hasPermission()) !== -1) return;
    await push.requestPermission({ alert: true, badge: true, sound: true });
  } catch (error) {
    sendErrorToFirebase(`Error in requestPermission in FirstScreen ${error}`);
  }
}

/** A phone may refuse: then the app works without push messages. */
async function fetchToken(): Promise<string | null> {
  try {
    return await push.getToken();
  } catch (error) {
    sendErrorToFirebase(
      `In reject in getToken in registerAppWithFcm in FirstScreen in ${os.name === 'ios' ? 'iOS' : 'Android'}: push messages are off, ${error}`,
    );
    return null;
  }
}

/** Gets the address for push messages; the router tells it to the company. Fails when the phone's store does. */
export async function registerAppWithFCM(): Promise<void> {
  if (os.name === 'ios') {
    // The token comes without the permission, which only decides what is shown.
    requestPermission();
    GLOBAL_DATA.fcmToken[0] = (await fetchToken()) ?? GLOBAL_DATA.fcmToken[0];
    return;
  }
  const stored = await keyValueStore.get(KEY);
  const token = stored ?? (await fetchToken());
  if (token === null) return;
  GLOBAL_DATA.fcmToken[0] = token;
  if (stored === null) await keyValueStore.set(KEY, token);
}
