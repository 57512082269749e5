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

/** What the backend sends where no screen was chosen. */
const PLACEHOLDER = 'screenNameHere';

const approvalScreens = ['ApproveFailedTransaction', 'VelocityDeclineTransaction'];

/**
 * Returns where the message itself says that it leads. Nothing is believed that a forged tap says about a declined
 * purchase, so that tap opens the inbox, which has the backend's own record of the purchase.
 */
export function namedTarget({ notification: { data }, mayBeForged }: NotificationEvent['detail']): Target {
  if (mayBeForged && isDeclined(textIn(data, 'notificationType')))
    return { type: 'SCREEN', value: 'NotificationsScreen' };
  return { type: textIn(data, 'redirectionType'), value: textIn(data, 'redirectionValue') };
}

/** Where a tap on the body leads: on Android to the screen of its press action, if it has one. */
export function tapTarget(detail: NotificationEvent['detail']): Target {
  const { notification } = detail;
  const target = namedTarget(detail);
  const pressed = notification.android?.pressAction?.id;
  if (pressed && pressed !== PLACEHOLDER) return { ...target, value: pressed };
  if (os.name === 'ios' && textIn(notification.data, 'notificationType') === 'VELOCITY_DECLINE')
    return { type: 'SCREEN', value: 'VelocityDeclineTransaction' };
  return target;
}

/** On iOS a notification can be tapped and also wait for the home tab: it counts once. */
export function forgetHeld({ data }: AppNotification): void {
  const held = GLOBAL_DATA.pendingNotification?.detail.notification;
  const isSame = held && JSON.stringify(pushFieldsOf(held.data)) === JSON.stringify(pushFieldsOf(data));
  if (isSame) GLOBAL_DATA.pendingNotification = null;
}

/** Takes the customer where a tapped notification leads; one without a target only opened the app. */
export function followTap(navigation: RedirectNavigation, event: NotificationEvent, target: Target): void {
  const { notification, mayBeForged } = event.detail;
  forgetHeld(notification);
  if (!target.type || !target.value) return;
  const params = textIn(notification.data, 'redirectParam');
  if (mayBeForged) {
    redirectFromLink(navigation, target.type, target.value, paramsOf(params));
    return;
  }
  if (approvalScreens.includes(target.value)) handOverTransaction(notification.data);
  // A UPI request keeps the event where it has to wait.
  redirectTo(navigation, target.type, target.value, params, event);
}
