import { notifications } from '../../../platform/notifications';
import { os } from '../../../platform/os';
import { shell } from '../../../platform/shell';

/**
 * Returns true if the customer hasn't allowed notifications. Android asks for this permission since version 13 (API
 * level 33).
 */
export const mayBeSilent = async (): Promise<boolean> =>
  os.name === 'android' && shell.apiLevel() >= 33 && !(await notifications.getSettings()).authorized;
