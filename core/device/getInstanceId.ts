import { os } from '../../platform/os';
import { push } from '../../platform/push';
import { sendErrorToFirebase } from '../logging/sendErrorToFirebase';
import { authSession } from '../session/authSession';
import { readInFront } from '../storage/readInFront';
import { SecuredStore } from '../storage/SecuredStore';

const KEY = 'iosInstanceId';

/** Undefined where the phone refuses to say. */
async function readStored(): Promise<string | null | undefined> {
  try {
    return await readInFront(() => SecuredStore.get<string>(KEY));
  } catch (error) {
    sendErrorToFirebase(`Error in getInstanceId in FirstScreen ${error}`);
    return undefined;
  }
}

/**
 * Puts the id of this installation, which every sign-in sends, into `authSession`, and returns whether there
 * is one. iOS issues a new one whenever it is asked, so the first one is kept; fails when that can't be stored.
 */
export async function getInstanceId(): Promise<boolean> {
  const stored = os.name === 'ios' ? await readStored() : undefined;
  authSession.instanceId = stored ?? (await push.getInstallationId());
  if (stored === null) await SecuredStore.set(KEY, authSession.instanceId);
  return authSession.instanceId !== null;
}
