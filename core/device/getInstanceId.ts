import { os } from '../../platform/os';
import { push } from '../../platform/push';
import { sendErrorToFirebase } from '../logging/sendErrorToFirebase';
import { authSession } from '../session/authSession';
import { SecuredStore } from '../storage/SecuredStore';

const KEY = 'iosInstanceId';

async function readStored(): Promise<string | null> {
  try {
    return await SecuredStore.get<string>(KEY);
  } catch (error) {
    sendErrorToFirebase(`Error in getInstanceId in FirstScreen ${error}`);
    return null;
  }
}

/**
 * Puts the id of this installation, which every sign-in sends, into `authSession`, and answers whether there
 * is one. iOS issues a new one whenever it is asked, so the first one is kept; fails when that can't be stored.
 */
export async function getInstanceId(): Promise<boolean> {
  const stored = os.name === 'ios' ? await readStored() : null;
  authSession.instanceId = stored ?? (await push.getInstallationId());
  if (os.name === 'ios' && stored === null) await SecuredStore.set(KEY, authSession.instanceId);
  return authSession.instanceId !== null;
}
