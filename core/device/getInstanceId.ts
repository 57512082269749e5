import { os } from '../../platform/os';
import { push } from '../../platform/push';
import { sendErrorToFirebase } from '../logging/sendErrorToFirebase';
import { authSession } from '../session/authSession';
import { readInFront } from '../storage/readInFront';
import { SecuredStore } from '../storage/SecuredStore';

const KEY = 'iosInstanceId';

/** Returns the stored installation id, null if none is stored, or undefined if the storage can't be read. */
async function readStored(): Promise<string | null | undefined> {
  try {
    return await readInFront(() => SecuredStore.get<string>(KEY));
  } catch (error) {
    sendErrorToFirebase(`Error in getInstanceId in FirstScreen ${error}`);
    return undefined;
  }
}

/**
 * Reads the installation id and stores it in `authSession` for login requests. Returns false if there is no id.
 *
 * On iOS, the id can change when the customer reinstalls the app, so the app stores the first id on the phone and
 * reuses it. Rejects if the first id can't be stored.
 */
export async function getInstanceId(): Promise<boolean> {
  const stored = os.name === 'ios' ? await readStored() : undefined;
  authSession.instanceId = stored ?? (await push.getInstallationId());
  if (stored === null) await SecuredStore.set(KEY, authSession.instanceId);
  return authSession.instanceId !== null;
}
