import { os } from '../../../platform/os';
import { permissions } from '../../../platform/permissions';
import { shell } from '../../../platform/shell';

const NOTIFICATION_PERMISSION_API_LEVEL = 33;

/**
 * Asks for the notification permission on Android. Returns true if the system's dialog opens. The function doesn't wait
 * for the customer's choice.
 */
export async function askPermissionForNotification(): Promise<boolean> {
  if (os.name !== 'android' || shell.apiLevel() < NOTIFICATION_PERMISSION_API_LEVEL) return false;
  try {
    if ((await permissions.check('POST_NOTIFICATIONS')) === 'granted') return false;
    permissions.request('POST_NOTIFICATIONS').catch(() => {});
    return true;
  } catch {
    return false;
  }
}
