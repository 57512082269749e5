import { notifications } from '../../platform/notifications';
import { os } from '../../platform/os';

/**
 * Returns true if the phone hides the notifications about purchases to approve. Either all notifications are turned
 * off, or those of the channel "transactional".
 */
export async function areApprovalsHidden(): Promise<boolean> {
  if (!(await notifications.getSettings()).authorized) return true;
  if (os.name === 'ios') return false;
  const channels = await notifications.getChannels();
  return channels.some(({ id, blocked }) => id === 'transactional' && blocked);
}
