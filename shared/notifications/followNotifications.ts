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
 * Opens the page of each notification that the customer taps while the home page is mounted. Also opens the pages of
 * earlier taps, for example of the tap that started the app.
 */
export function followNotifications(navigation: AppNavigation): Unsubscribe {
  let isOver = false;

  async function followWaiting() {
    await quietly(async () => {
      const detail = await notifications.getInitialNotification();
      if (!detail) return;
      // On iPhones, the notification that started the app can be a request to approve a purchase.
      // `checkForNotificationType` opens the approval sheet then and returns true.
      if (!detail.mayBeForged && (await checkForNotificationType(detail.notification))) return;
      followTap(navigation, { type: 'press', detail }, tapTarget(detail));
      // A tap on a notification normally causes a "press" event, whose handler stores the declined purchase. A tap that
      // starts the app causes no event, so the purchase is stored here.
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
