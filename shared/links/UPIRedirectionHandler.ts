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
  /**
   * Push notification that the customer has pressed. Stored until the sign-in if the customer isn't signed in.
   * Undefined for banners.
   */
  notification?: NotificationEvent;
}

const { PENDING_TRANSACTIONS, MANAGEMENT, LINK_RUPAY } = processTypes;

/** UPI flows and their parameters, by redirection value. */
const flows = new Map<string, readonly [ProcessType, Record<string, unknown>?]>([
  ['COLLECT_TRANSACTION', [PENDING_TRANSACTIONS, { pendingListType: 'TRANSACTION' }]],
  ['COLLECT_MANDATE', [PENDING_TRANSACTIONS, { pendingListType: 'MANDATE' }]],
  [MANAGEMENT, [MANAGEMENT]],
  [LINK_RUPAY, [LINK_RUPAY]],
]);

export const UPIRedirectionHandler = {
  /** Starts the UPI flow for a notification or a banner. */
  handleNotification({ redirectionValue, notification }: UpiNotification): void {
    EventLogger.consoleLogger('UPI notification', notification);
    if (!authSession.sessionId || !new NavigationService().currentRouteName) {
      // A banner isn't stored, because it would replace a waiting notification.
      if (notification) GLOBAL_DATA.pendingNotification = notification;
      return;
    }
    const flow = flows.get(redirectionValue);
    if (flow) openIfAllowed('UPI', () => RupayActivation.eventSubscriber.emitEvent(...flow));
  },
};
