import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import { notifications } from '../../platform/notifications';
import { toast } from '../../platform/toast';

interface LocalNotification {
  /** When to show it, in milliseconds since the epoch. */
  timeStamp: number;
  title: string;
  body: string;
  /** On Android. */
  channelId: 'default' | 'transactional';
  successMsg?: string;
  /** Begins the crash report of a failure. */
  crashLog: string;
}

/** Has the phone remind the customer later. */
export async function createLocalNotification(request: LocalNotification): Promise<void> {
  const { timeStamp, title, body, channelId, successMsg, crashLog } = request;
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
    await notifications.schedule({ title, body, android, ios }, timeStamp);
    if (successMsg) toast.show(successMsg, 'long');
  } catch (error) {
    toast.show('Error in Service', 'long');
    sendErrorToFirebase(`${crashLog}, ${error}`);
  }
}
