import { authSession } from '../core/session/authSession';
import { endSession } from '../core/session/endSession';
import { GLOBAL_DATA } from '../core/session/GLOBAL_DATA';
import { SecuredStore } from '../core/storage/SecuredStore';
import { keyValueStore } from '../platform/keyValueStore';
import { olderSecureStore } from '../platform/secureStore';
import { keepOwner } from './phone/owner';
import { keepPermissions, readPermissions } from './phone/simulatedPermissions';
import { REMOTE_CONFIG_KEY } from './phone/simulatedServices';
import type { StoredOnPhone, signInAtOnce } from './phones';

/** Writes data to the phone's storage, as if the app had stored this data earlier. */
export async function fillPhone(stored: StoredOnPhone): Promise<void> {
  const { secure, olderSecure, plain, remoteConfig, owner, mayReadSim } = stored;
  const texts = {
    ...plain,
    [REMOTE_CONFIG_KEY]: JSON.stringify(remoteConfig),
  };
  await Promise.all([
    ...Object.entries(secure).map(([key, value]) => SecuredStore.set(key, value)),
    ...Object.entries(olderSecure).map(([key, value]) =>
      olderSecureStore.setString(key, JSON.stringify(value)),
    ),
    ...Object.entries(texts).map(([key, text]) => keyValueStore.set(key, text)),
    keepOwner(owner),
  ]);
  if (mayReadSim)
    await keepPermissions({ READ_PHONE_STATE: 'granted', SEND_SMS: 'granted', LOCATION: 'granted' });
  await readPermissions();
}

/**
 * Logs the app in without showing the login pages. The app's state is the same as after the customer has entered the
 * app PIN.
 */
export async function signInApp(signedIn: ReturnType<typeof signInAtOnce>): Promise<void> {
  await fillPhone(signedIn);
  // The new session must start immediately after the old session has ended. Otherwise, a page that opens in between
  // would show the dialog for an expired session.
  endSession();
  authSession.sessionId = signedIn.session;
  GLOBAL_DATA.customerNo[0] = signedIn.customerNo;
  GLOBAL_DATA.eligible = signedIn.eligible;
  GLOBAL_DATA.family = signedIn.family;
  GLOBAL_DATA.skipToUpi = signedIn.skipToUpi;
}
