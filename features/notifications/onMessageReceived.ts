import { EventLogger } from '../../core/logging/EventLogger';
import { pause } from '../../core/requests/timing';
import { authSession } from '../../core/session/authSession';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { analytics } from '../../platform/analytics';
import { notifications } from '../../platform/notifications';
import { os } from '../../platform/os';
import type { PushMessage } from '../../platform/push';
import { invalidateBill, refetchBill } from '../../shared/cardBill/refetchBill';
import { checkForNotificationType } from '../../shared/controls/approval/service/checkForNotificationType';
import { handOverTransaction } from '../../shared/notifications/handOverTransaction';
import { isDeclined } from '../../shared/notifications/isDeclined';
import { type PushFields, pushFieldsOf, textIn } from '../../shared/notifications/pushFields';
import { readNotification } from './readNotification';

const logArrival = ({ notificationType, analyticsLabel: label }: PushFields) =>
  analytics.event(
    'Notification_Received',
    notificationType ? { notificationType, ...(label && { label }) } : undefined,
  );

/**
 * Longest delay before the app refetches the bill after a push message without a type, in milliseconds. Most of these
 * messages are advertising, which reaches all phones in the same second. The random delay spreads the requests of the
 * phones.
 */
const MAX_DELAY_MS = 30_000;

/**
 * Refetches the bill if a push message arrives while the app is open, because the customer may be looking at the bill.
 * After a message without a type, waits for a random time first (see `MAX_DELAY_MS`).
 */
function refetchInFront({ notificationType }: PushFields): void {
  if (notificationType) refetchBill();
  else if (authSession.sessionId) pause(Math.random() * MAX_DELAY_MS).then(refetchBill);
}

/**
 * Shows a push message as a notification. Requests to approve a purchase open a sheet instead. Never rejects, because
 * errors are only logged.
 */
export async function onMessageReceived(message: PushMessage, inBackground: boolean): Promise<void> {
  try {
    const { data } = message;
    if (await checkForNotificationType(message, textIn(data, 'data') !== undefined)) return;
    const fields = pushFieldsOf(data);
    if (!textIn(data, 'notifee') && !isDeclined(fields.notificationType)) return;

    // The push message may report a change that the cached bill doesn't contain yet, such as a new purchase.
    invalidateBill();
    if (!inBackground) refetchInFront(fields);
    if (fields.notificationType === 'VELOCITY_DECLINE') handOverTransaction(data);
    logArrival(fields);
    const notification = readNotification(message);
    if (!notification) throw new Error('The push message contains no text');

    if (os.name === 'ios' && inBackground) {
      // iOS has already shown this notification, because the app was in the background. The app treats the notification
      // as tapped, so its page opens when the customer next opens the home tab.
      GLOBAL_DATA.pendingNotification = { type: 'press', detail: { notification } };
    } else await notifications.display(notification);
  } catch (error) {
    EventLogger.errorEvent({ pageName: 'NotificationHelper', methodName: 'onMessageReceived', error });
  }
}
