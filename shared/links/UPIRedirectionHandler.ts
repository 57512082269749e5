import { EventLogger } from '../../core/logging/EventLogger';
import { NavigationService } from '../../core/navigation/NavigationService';
import { authSession } from '../../core/session/authSession';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import type { NotificationEvent } from '../../platform/notifications';
import { RupayActivation } from '../card/rupay/RupayActivation';
import { type ProcessType, processTypes } from '../upi/bridge/upiEnums';
import { openIfAllowed } from './withAccessCheck';

interface UpiNotification {
  redirectionValue: string;
  /** Push notification that the customer has tapped. Undefined if the customer has pressed a banner. */
  notification?: NotificationEvent;
}

const { PENDING_TRANSACTIONS, MANAGEMENT, LINK_RUPAY } = processTypes;

/**
 * UPI flows that notifications and banners can open, with their parameters. The keys are values of `redirectionValue`.
 */
const flows = new Map<string, readonly [ProcessType, Record<string, unknown>?]>([
  ['COLLECT_TRANSACTION', [PENDING_TRANSACTIONS, { pendingListType: 'TRANSACTION' }]],
  ['COLLECT_MANDATE', [PENDING_TRANSACTIONS, { pendingListType: 'MANDATE' }]],
  [MANAGEMENT, [MANAGEMENT]],
  [LINK_RUPAY, [LINK_RUPAY]],
]);

export const UPIRedirectionHandler = {
  /**
   * Opens the UPI flow of a notification or a banner. If the customer isn't logged in, a notification is stored until
   * after the login.
   */
  handleNotification({ redirectionValue, notification }: UpiNotification): void {
    EventLogger.consoleLogger('UPI notification', notification);
    if (!authSession.sessionId || !new NavigationService().currentRouteName) {
      // A pressed banner has no `notification`. Storing undefined would delete an earlier notification that waits for
      // the login.
      if (notification) GLOBAL_DATA.pendingNotification = notification;
      return;
    }
    const flow = flows.get(redirectionValue);
    if (flow) openIfAllowed('UPI', () => RupayActivation.eventSubscriber.emitEvent(...flow));
  },
};
