import { notifications } from '../../../platform/notifications';
import { os } from '../../../platform/os';
import { shell } from '../../../platform/shell';

/**
 * Returns true if an Android customer hasn't allowed notifications. Returns false before Android 13 (API level 33),
 * because older versions need no permission.
 */
export const mayBeSilent = async (): Promise<boolean> =>
  os.name === 'android' && shell.apiLevel() >= 33 && !(await notifications.getSettings()).authorized;
