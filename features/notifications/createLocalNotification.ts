import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import { type AppNotification, notifications } from '../../platform/notifications';
import { os } from '../../platform/os';
import { toast } from '../../platform/toast';

interface Texts {
  title: string;
  body: string;
}

interface LocalNotification {
  /** When to show it, in milliseconds since the epoch. */
  timeStamp: number;
  textObj: { android: Texts; ios: Texts };
  androidConfig?: AppNotification['android'];
  iosConfig?: AppNotification['ios'];
  successMsg?: string;
  errorMsg?: string;
  /** Begins the crash report of a failure. */
  crashLog: string;
}

/** Has the phone remind the customer later. */
export async function createLocalNotification(request: LocalNotification): Promise<void> {
  const { timeStamp, textObj, androidConfig, iosConfig, successMsg, errorMsg, crashLog } = request;
  try {
    await notifications.schedule({ ...textObj[os.name], android: androidConfig, ios: iosConfig }, timeStamp);
    if (successMsg) toast.show(successMsg, 'long');
  } catch (error) {
    if (errorMsg) toast.show(errorMsg, 'long');
    sendErrorToFirebase(`${crashLog}, ${error}`);
  }
}
