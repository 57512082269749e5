import { notifications } from '../../../platform/notifications';
import { os } from '../../../platform/os';
import { shell } from '../../../platform/shell';

/** Since Android 13 the customer decides about notifications; without them nobody hears of anything. */
export const mayBeSilent = async (): Promise<boolean> =>
  os.name === 'android' && shell.apiLevel() >= 33 && !(await notifications.getSettings()).authorized;
