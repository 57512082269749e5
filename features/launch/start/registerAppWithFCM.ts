import { checkForKey } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { keyValueStore } from '../../../platform/keyValueStore';
import { os } from '../../../platform/os';
import { push } from '../../../platform/push';
import { PUSH_ADDRESS_KEY, tellPushAddress } from '../../../shared/launch/router/pushAddress';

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
    // A newer call gets the token instead.
    if (checkForKey('code', error, true) === 'E_PROMISE_REPLACED') return null;
    sendErrorToFirebase(
      `In reject in getToken in registerAppWithFcm in FirstScreen in ${os.name === 'ios' ? 'iOS' : 'Android'}: push messages are off, ${error}`,
    );
    return null;
  }
}

/**
 * Gets the address for push messages; the router tells it to the backend. The last one counts until the phone has named
 * its newest. Fails when the phone's store does.
 */
export async function registerAppWithFCM(): Promise<void> {
  const { fcmToken } = GLOBAL_DATA;
  // On an iPhone the token comes without the permission, which only decides what is shown.
  if (os.name === 'ios') requestPermission();
  const stored = await keyValueStore.get(PUSH_ADDRESS_KEY);
  fcmToken[0] ??= stored;
  const token = await fetchToken();
  if (token === null || token === fcmToken[0]) return;
  fcmToken[0] = token;
  if (stored === null) await keyValueStore.set(PUSH_ADDRESS_KEY, token);
  await tellPushAddress();
}
