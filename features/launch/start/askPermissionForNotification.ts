import { os } from '../../../platform/os';
import { permissions } from '../../../platform/permissions';
import { shell } from '../../../platform/shell';

/** From here on Android shows notifications only with the customer's permission. */
const FIRST_LEVEL = 33;

/** Has Android ask for the permission to notify; true when it does. Doesn't wait for the answer. */
export async function askPermissionForNotification(): Promise<boolean> {
  if (os.name !== 'android' || shell.apiLevel() < FIRST_LEVEL) return false;
  try {
    if ((await permissions.check('POST_NOTIFICATIONS')) === 'granted') return false;
    permissions.request('POST_NOTIFICATIONS').catch(() => {});
    return true;
  } catch {
    return false;
  }
}
