import { notifications } from '../../../platform/notifications';
import { outsideServices } from '../../../platform/outsideServices';
import type { PushMessage } from '../../../platform/push';
import { readNotification } from './readNotification';

/** Shows a message's notification with the app's own picture in the place of one that may be the trouble. */
export async function displayFallbackNotification(message: PushMessage): Promise<void> {
  const notification = readNotification(message);
  if (!notification) return;
  const { fallbackPictureUrl: url } = outsideServices;
  const attachments = notification.ios?.attachments && url ? [{ url }] : undefined;
  await notifications.display({
    ...notification,
    ios: notification.ios && { ...notification.ios, attachments },
  });
}
