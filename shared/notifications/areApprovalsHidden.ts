import { notifications } from '../../platform/notifications';
import { os } from '../../platform/os';

/**
 * Returns true if the customer can't see requests to approve a purchase, because all notifications or those of the
 * channel "transactional" are turned off.
 */
export async function areApprovalsHidden(): Promise<boolean> {
  if (!(await notifications.getSettings()).authorized) return true;
  if (os.name === 'ios') return false;
  const channels = await notifications.getChannels();
  return channels.some(({ id, blocked }) => id === 'transactional' && blocked);
}
