import { EventLogger } from '../../core/logging/EventLogger';
import type { AppNavigation } from '../../core/navigation/AppNavigation';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { notifications } from '../../platform/notifications';
import type { Unsubscribe } from '../../platform/Unsubscribe';
import { checkForNotificationType } from '../controls/approval/service/checkForNotificationType';
import { DeclinedPurchase } from '../controls/DeclinedPurchase';
import { followTap, tapTarget } from './followTap';
import { onForegroundNotificationEvent } from './notificationEvents';

/**
 * Opens the pages of tapped notifications while the home page is mounted. Starts with earlier taps, in this order: the
 * tap that started the app, a declined purchase, and a tap during the login.
 */
export function followNotifications(navigation: AppNavigation): Unsubscribe {
  let isOver = false;

  async function followWaiting() {
    await quietly(async () => {
      const detail = await notifications.getInitialNotification();
      if (!detail) return;
      // On iPhones, `checkForNotificationType` opens the sheet to approve the purchase.
      if (!detail.mayBeForged && (await checkForNotificationType(detail.notification))) return;
      followTap(navigation, { type: 'press', detail }, tapTarget(detail));
      // A tap that starts the app causes no event, so the declined purchase of its notification must be stored here.
      if (!detail.mayBeForged) DeclinedPurchase.storeNotificationData(detail.notification);
    });
    await quietly(() => DeclinedPurchase.handleNotification(navigation));
    if (isOver) return;
    GLOBAL_DATA.navigation = navigation;
    const held = GLOBAL_DATA.pendingNotification;
    if (!held) return;
    GLOBAL_DATA.pendingNotification = null;
    await onForegroundNotificationEvent(held);
  }
  followWaiting();

  return () => {
    isOver = true;
    if (GLOBAL_DATA.navigation === navigation) GLOBAL_DATA.navigation = null;
  };
}

/** Logs an error instead of throwing it, so that the next steps still run. */
async function quietly(step: () => Promise<void> | void): Promise<void> {
  try {
    await step();
  } catch (error) {
    EventLogger.errorEvent({ pageName: 'NotificationHelper', methodName: 'followNotifications', error });
  }
}
