import { notifications } from '../../platform/notifications';
import { os } from '../../platform/os';

/** Whether the phone shows no requests to approve a purchase: no notifications at all, or not those of their channel. */
export async function areApprovalsHidden(): Promise<boolean> {
  if (!(await notifications.getSettings()).authorized) return true;
  if (os.name === 'ios') return false;
  const channels = await notifications.getChannels();
  return channels.some(({ id, blocked }) => id === 'transactional' && blocked);
}
