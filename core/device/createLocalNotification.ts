import { notifications } from '../../platform/notifications';
import { toast } from '../../platform/toast';
import { sendErrorToFirebase } from '../logging/sendErrorToFirebase';

/** The one that shows the code of a gift card for a minute. */
export const GIFT_CARD_NOTIFICATION = 'gift-card-code';

const NOT_ALLOWED = 'To get this reminder, allow notifications in your phone’s settings';

interface LocalNotification {
  /** One of the same id takes its place. */
  id?: string;
  /** When to show it, in milliseconds since the epoch; now, if left out. */
  timeStamp?: number;
  title: string;
  body: string;
  /** On Android. */
  channelId: 'default' | 'transactional' | 'important';
  /** Text of a toast that promises the notification. With a text, the phone's owner is asked to allow notifications. */
  successMsg?: string;
  /** Begins the crash report of a failure. */
  crashLog: string;
}

/** Has the phone tell the customer something, as a rule later. Returns the notification's id, or nothing on failure. */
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
    // Without the permission the phone takes the notification, and never shows it.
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
