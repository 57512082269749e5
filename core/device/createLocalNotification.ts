import { notifications } from '../../platform/notifications';
import { toast } from '../../platform/toast';
import { sendErrorToFirebase } from '../logging/sendErrorToFirebase';

/** Id of the notification that shows the code of a gift card for a minute. */
export const GIFT_CARD_NOTIFICATION = 'gift-card-code';

const NOT_ALLOWED = 'To get this reminder, allow notifications in your phone’s settings';

interface LocalNotification {
  /** Id of the notification. A new notification replaces an earlier one with an equal id. */
  id?: string;
  /**
   * Time to show the notification, in milliseconds since the epoch. Without a time, the notification shows immediately.
   */
  timeStamp?: number;
  title: string;
  body: string;
  /** Notification channel, on Android only. */
  channelId: 'default' | 'transactional' | 'important';
  /**
   * Toast that confirms the scheduled notification. If this text is given, the customer is asked to allow
   * notifications.
   */
  successMsg?: string;
  /** Beginning of the text in the crash report if the notification can't be created. */
  crashLog: string;
}

/** Shows a local notification, now or at a later time. Returns the notification's id, or undefined if that fails. */
export async function createLocalNotification(request: LocalNotification): Promise<string | undefined> {
  const { id, timeStamp, title, body, channelId, successMsg, crashLog } = request;
  const android = {
    channelId,
    smallIcon: 'notification',
    style: { type: 'BIGTEXT', text: body },
    pressAction: { id: 'default' },
  } as const;
  const ios = {
    critical: true,
    categoryId: 'default',
    foregroundPresentationOptions: { alert: true, sound: true },
  };
  try {
    // Requests the permission first, because a phone without the permission shows no notification and reports no error.
    const { authorized } = successMsg ? await notifications.requestPermission() : { authorized: true };
    const notification = { id, title, body, android, ios };
    const shownId = await (timeStamp === undefined
      ? notifications.display(notification)
      : notifications.schedule(notification, timeStamp));
    if (successMsg) toast.show(authorized ? successMsg : NOT_ALLOWED, 'long');
    return shownId;
  } catch (error) {
    toast.show('Error in Service', 'long');
    sendErrorToFirebase(`${crashLog}, ${error}`);
  }
}
