import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import type { AppNotification, NotificationEvent } from '../../platform/notifications';
import { os } from '../../platform/os';
import { paramsOf } from '../links/paramsOf';
import type { RedirectNavigation } from '../links/RedirectNavigation';
import { redirectFromLink } from '../links/redirectFromLink';
import { redirectTo } from '../links/redirectTo';
import { handOverTransaction } from './handOverTransaction';
import { isDeclined } from './isDeclined';
import { pushFieldsOf, textIn } from './pushFields';

interface Target {
  type?: string;
  value?: string;
}

/** The backend sends this text instead of a page name if no page was selected for the notification. */
const PLACEHOLDER = 'screenNameHere';

const approvalScreens = ['ApproveFailedTransaction', 'VelocityDeclineTransaction'];

/**
 * Returns the page that is named in the notification's data. If another app may have faked a notification about a
 * declined purchase, returns the inbox instead, because the inbox loads the purchase from the backend.
 */
export function namedTarget({ notification: { data }, mayBeForged }: NotificationEvent['detail']): Target {
  if (mayBeForged && isDeclined(textIn(data, 'notificationType')))
    return { type: 'SCREEN', value: 'NotificationsScreen' };
  return { type: textIn(data, 'redirectionType'), value: textIn(data, 'redirectionValue') };
}

/**
 * Returns the page that opens when the customer taps the notification itself, not one of its buttons. On Android, the
 * id of the press action can also contain a page name. This page name has priority.
 */
export function tapTarget(detail: NotificationEvent['detail']): Target {
  const { notification } = detail;
  const target = namedTarget(detail);
  const pressed = notification.android?.pressAction?.id;
  if (pressed && pressed !== PLACEHOLDER) return { ...target, value: pressed };
  if (os.name === 'ios' && textIn(notification.data, 'notificationType') === 'VELOCITY_DECLINE')
    return { type: 'SCREEN', value: 'VelocityDeclineTransaction' };
  return target;
}

/**
 * Removes the notification from `pendingNotification`, because iOS can report a tap twice. Does nothing if
 * `pendingNotification` contains another notification.
 */
export function clearPendingTap({ data }: AppNotification): void {
  const held = GLOBAL_DATA.pendingNotification?.detail.notification;
  const isSame = held && JSON.stringify(pushFieldsOf(held.data)) === JSON.stringify(pushFieldsOf(data));
  if (isSame) GLOBAL_DATA.pendingNotification = null;
}

/** Opens the page of a tapped notification. Does nothing if the notification leads to no page. */
export function followTap(navigation: RedirectNavigation, event: NotificationEvent, target: Target): void {
  const { notification, mayBeForged } = event.detail;
  clearPendingTap(notification);
  if (!target.type || !target.value) return;
  const params = textIn(notification.data, 'redirectParam');
  if (mayBeForged) {
    redirectFromLink(navigation, target.type, target.value, paramsOf(params));
    return;
  }
  if (approvalScreens.includes(target.value)) handOverTransaction(notification.data);
  // `redirectTo` only needs `event` for UPI pages. If the customer isn't logged in, `redirectTo` stores the event and
  // opens the page after the login.
  redirectTo(navigation, target.type, target.value, params, event);
}
