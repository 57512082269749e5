/*
 * Reacts to what happens to a shown notification: its delivery, its dismissal, a tap on it or a
 * press on one of its buttons. There is one handler for the background and one for the foreground.
 * Both log the event first, then treat deliveries and dismissals, and only then follow a tap. They
 * catch their own errors and log them, so callers never see a rejection from the steps inside.
 * Navigation depends on shared state: the session in the background, and `GLOBAL_DATA.navigation`
 * in the foreground.
 */
import { EventLogger } from '../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import { NavigationService } from '../../core/navigation/NavigationService';
import { authSession } from '../../core/session/authSession';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { type AppNotification, type NotificationEvent, notifications } from '../../platform/notifications';
import { checkForNotificationType } from '../controls/approval/service/checkForNotificationType';
import { Controls } from '../controls/Controls';
import { paramsOf } from '../redirect/paramsOf';
import { redirectTo } from '../redirect/redirectTo';
import { callBot } from '../support/callBot';
import { useUpiManagement } from '../upi/useUpiManagement';
import { followTap, forgetHeld, namedTarget, tapTarget } from './followTap';
import { pushFieldsOf, textIn } from './pushFields';

type Ground = 'background' | 'foreground';

function logEvent({ type, detail }: NotificationEvent, ground: Ground, canNavigate: boolean): void {
  const { notification, pressAction } = detail;
  const log = (action: string) =>
    EventLogger.actionEvent({
      pageName: 'Notification',
      ground,
      ...(pressAction ? { pressActionType: pressAction.id } : {}),
      ...pushFieldsOf(notification.data),
      canNavigate,
      action,
    });
  // Has its own error handling, so that a failure while logging doesn't keep the handlers from
  // following the tap.
  try {
    if (type === 'dismissed') log('PN_Dismissed');
    // Deliveries and button presses stop here. Only a press on the notification itself is stored
    // and logged as opened.
    if (type !== 'press') return;
    Controls.storeNotificationData(notification);
    log('PN_Opened');
  } catch (error) {
    sendErrorToFirebase(`Error in logEvent in NotificationHelper, ${error}`);
  }
}

/** A shown request to pay, or to a mandate, also appears among those that wait. */
async function refreshUpiRequests(notification: AppNotification): Promise<void> {
  const { type, value } = namedTarget(notification);
  // The lists of waiting requests can only be fetched for a signed-in customer.
  if (type !== 'UPI' || !authSession.sessionId) return;
  const { handlePaymentRequest, handleAutopayRequest } = useUpiManagement.getState();
  if (value === 'COLLECT_TRANSACTION') await handlePaymentRequest();
  if (value === 'COLLECT_MANDATE') await handleAutopayRequest();
}

/**
 * A notification without an id can't be cancelled, so nothing happens.
 */
const takeAway = async ({ id }: AppNotification) => id && notifications.cancel(id);

const fail = (methodName: string, error: unknown) =>
  EventLogger.errorEvent({ pageName: 'NotificationHelper', methodName, error });

/** The app is behind or was not running. Without a session a tap only takes the notification away. */
export async function onBackgroundNotificationEvent(event: NotificationEvent): Promise<void> {
  try {
    const { type, detail } = event;
    const { notification, pressAction } = detail;
    const navigation = new NavigationService();
    const canNavigate = navigation.canNavigate();
    logEvent(event, 'background', canNavigate);

    // The `await` matters: without it, a failed refresh would reject after the `try` block has
    // ended and would not be logged here. The early return also leaves the delivered notification
    // on display.
    if (type === 'delivered') return await refreshUpiRequests(notification);
    if (type === 'dismissed') return forgetHeld(notification);
    // The "read" button leads nowhere, so the notification is only removed. Other buttons are
    // followed like a tap.
    const isRead = type === 'action' && pressAction?.id === 'read';
    if (!isRead && canNavigate && authSession.sessionId)
      followTap(navigation, event, namedTarget(notification));
    await takeAway(notification);
  } catch (error) {
    fail('onBackgroundNotificationEvent', error);
  }
}

/** The app is in front. Taps lead on from the home tab; before it is there, only UPI requests can wait for it. */
export async function onForegroundNotificationEvent(event: NotificationEvent): Promise<void> {
  try {
    const { type, detail } = event;
    const { notification } = detail;
    logEvent(event, 'foreground', GLOBAL_DATA.navigation !== null);

    if (type === 'delivered') return await refreshUpiRequests(notification);
    if (type === 'dismissed') return forgetHeld(notification);
    // Comes before the steps that can return early or throw, so the notification disappears even
    // if its target can't be opened.
    await takeAway(notification);
    // If this check reports that it has dealt with the notification, neither its buttons nor its
    // target are followed.
    if (await checkForNotificationType(notification)) return;
    if (type === 'action') return followButton(detail);

    const target = tapTarget(notification);
    // Without a home tab, a target of type "SCREEN" ends in the error below, while a UPI target
    // gets a navigation service of its own.
    const navigation = GLOBAL_DATA.navigation ?? (target.type === 'UPI' ? new NavigationService() : null);
    if (!navigation) throw new Error('There is no home tab to navigate from');
    followTap(navigation, event, target);
  } catch (error) {
    fail('onForegroundNotificationEvent', error);
  }
}

/** A button has a redirection of its own, or its id names a screen. */
function followButton({ notification, pressAction }: NotificationEvent['detail']) {
  const { navigation } = GLOBAL_DATA;
  // Stands before the check for the home tab, so that "read" never causes an error.
  if (!pressAction || pressAction.id === 'read') return;
  if (!navigation) throw new Error('There is no home tab to navigate from');
  if (pressAction.id === 'dispute') return callBot(navigation, { calledFrom: 'default' });
  // For example, a button with the id "Rewards" and no `mainComponent` opens the screen "Rewards".
  if (!pressAction.mainComponent) return redirectTo(navigation, 'SCREEN', pressAction.id);

  const redirection = paramsOf(pressAction.mainComponent);
  if (!redirection.redirectionType) throw new Error(`The button ${pressAction.id} leads nowhere`);
  // The redirection is spread last, so a field such as `campaignId` in it replaces the one from
  // the notification.
  EventLogger.actionEvent({
    action: 'PN_Button_Opened',
    pageName: 'Notification',
    customerNo: GLOBAL_DATA.customerNo[0],
    campaignId: textIn(notification.data, 'analyticsLabel'),
    ...redirection,
  });
  redirectTo(navigation, redirection.redirectionType, redirection.id);
}
