import { EventLogger } from '../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import type { AppNavigation } from '../../core/navigation/AppNavigation';
import { NavigationService } from '../../core/navigation/NavigationService';
import { authSession } from '../../core/session/authSession';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { type AppNotification, type NotificationEvent, notifications } from '../../platform/notifications';
import { RupayActivation } from '../card/rupay/RupayActivation';
import { checkForNotificationType } from '../controls/approval/service/checkForNotificationType';
import { DeclinedPurchase } from '../controls/DeclinedPurchase';
import { paramsOf } from '../links/paramsOf';
import { redirectTo } from '../links/redirectTo';
import { callBot } from '../support/callBot';
import { clearPendingTap, followTap, namedTarget, tapTarget } from './followTap';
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
  try {
    if (type === 'dismissed') log('PN_Dismissed');
    if (type !== 'press') return;
    if (!detail.mayBeForged) DeclinedPurchase.storeNotificationData(notification);
    log('PN_Opened');
  } catch (error) {
    sendErrorToFirebase(`Error in logEvent in NotificationHelper, ${error}`);
  }
}

/** Refreshes the list of UPI requests when a notification about a payment or mandate request arrives. */
async function refreshUpiRequests(detail: NotificationEvent['detail']): Promise<void> {
  const { type, value } = namedTarget(detail);
  if (type !== 'UPI' || !authSession.sessionId) return;
  // These events refresh the requests on an open home page. If the home page opens later, it loads the requests itself.
  if (value === 'COLLECT_TRANSACTION') RupayActivation.eventSubscriber.emitEvent('COLLECT_REQUEST');
  if (value === 'COLLECT_MANDATE') RupayActivation.eventSubscriber.emitEvent('COLLECT_MANDATE');
}

const removeNotification = async ({ id }: AppNotification) => id && notifications.cancel(id);

const fail = (methodName: string, error: unknown) =>
  EventLogger.errorEvent({ pageName: 'NotificationHelper', methodName, error });

/**
 * Pages that are open before and during the login. While one of them is open, notifications can't open a page, because
 * the next page of the login would cover it.
 */
const loginPages = [undefined, 'AppPinLogin', 'FingerPrintLogin', 'StatusScreen', 'DashBoardHome'];

/**
 * Returns a navigation object if the app can open a notification's page now. Returns null before and during the login.
 */
function navigationNow(): AppNavigation | null {
  if (GLOBAL_DATA.navigation) return GLOBAL_DATA.navigation;
  const service = new NavigationService();
  return authSession.sessionId && !loginPages.includes(service.currentRouteName) ? service : null;
}

/**
 * Stores a tap on a notification until the home page opens. Ignores taps that lead to no page, because they would
 * replace a stored tap.
 */
function storePendingTap(event: NotificationEvent): void {
  const { type, value } = tapTarget(event.detail);
  if (event.type === 'action' || (type && value)) GLOBAL_DATA.pendingNotification = event;
}

/** Handles an event of a notification while the app is in the background or closed. */
export async function onBackgroundNotificationEvent(event: NotificationEvent): Promise<void> {
  try {
    const { type, detail } = event;
    const { notification, pressAction } = detail;
    logEvent(event, 'background', new NavigationService().canNavigate());

    if (type === 'delivered') return await refreshUpiRequests(detail);
    if (type === 'dismissed') return clearPendingTap(notification);
    const navigation = navigationNow();
    const isRead = type === 'action' && pressAction?.id === 'read';
    if (!isRead && navigation) followTap(navigation, event, namedTarget(detail));
    else if (!isRead) storePendingTap(event);
    await removeNotification(notification);
  } catch (error) {
    fail('onBackgroundNotificationEvent', error);
  }
}

export async function onForegroundNotificationEvent(event: NotificationEvent): Promise<void> {
  try {
    const { type, detail } = event;
    const { notification, pressAction } = detail;
    logEvent(event, 'foreground', GLOBAL_DATA.navigation !== null);

    if (type === 'delivered') return await refreshUpiRequests(detail);
    if (type === 'dismissed') return clearPendingTap(notification);
    await removeNotification(notification);
    if (!detail.mayBeForged && (await checkForNotificationType(notification))) return;
    if (type === 'action' && pressAction?.id === 'read') return;

    const navigation = navigationNow();
    if (!navigation) storePendingTap(event);
    else if (type === 'action') followButton(navigation, detail);
    else followTap(navigation, event, tapTarget(detail));
  } catch (error) {
    fail('onForegroundNotificationEvent', error);
  }
}

/**
 * Opens the page of a button in a notification:
 * - the support chat if the button's id is "dispute"
 * - the page in `mainComponent` if the button has this field
 * - otherwise the page whose name is the button's id
 */
function followButton(navigation: AppNavigation, { notification, pressAction }: NotificationEvent['detail']) {
  if (!pressAction) return;
  if (pressAction.id === 'dispute') return callBot(navigation, { calledFrom: 'default' });
  if (!pressAction.mainComponent) return redirectTo(navigation, 'SCREEN', pressAction.id);

  const redirection = paramsOf(pressAction.mainComponent);
  if (!redirection.redirectionType) throw new Error(`The button ${pressAction.id} leads nowhere`);
  EventLogger.actionEvent({
    action: 'PN_Button_Opened',
    pageName: 'Notification',
    customerNo: GLOBAL_DATA.customerNo[0],
    campaignId: textIn(notification.data, 'analyticsLabel'),
    ...redirection,
  });
  redirectTo(navigation, redirection.redirectionType, redirection.id);
}
