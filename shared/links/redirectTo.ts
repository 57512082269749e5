import { EventLogger } from '../../core/logging/EventLogger';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import type { NotificationEvent } from '../../platform/notifications';
import { paramsText } from './paramsOf';
import type { RedirectNavigation } from './RedirectNavigation';
import { needsValue, redirections } from './redirections';
import { withAccessCheck } from './withAccessCheck';

/** A customer who uses the app for UPI only has no other pages, but may still owe money on a closed card. */
export const validateNotification = (redirectionType: unknown, value?: unknown): boolean =>
  GLOBAL_DATA.skipToUpi !== 'APPROVED' ||
  redirectionType === 'UPI' ||
  redirectionType === 'WEB' ||
  (redirectionType === 'SCREEN' && value === 'ConfirmAmount');

const fail = (error: unknown) =>
  EventLogger.errorLog({ showMessage: false, error, funcName: 'redirectTo', fileName: 'redirectTo' });

/**
 * Takes the customer where a banner, a push, a link, an inbox card or a web page says. What comes from outside may be
 * handed over unchecked: whatever doesn't fit opens nothing.
 *
 * Returns at once; a page that needs a request first opens later.
 */
export function redirectTo(
  navigation: RedirectNavigation,
  redirectionType: unknown,
  redirectionValue: unknown,
  additionalParams?: unknown,
  notification?: NotificationEvent,
): void {
  try {
    EventLogger.statusEvent({
      statusKey: 'redirectTo',
      statusValue: redirectionType,
      redirectionValue,
      redirectParam: paramsText(additionalParams),
    });
    if (typeof redirectionType !== 'string' || !Object.hasOwn(redirections, redirectionType)) return;
    if (!validateNotification(redirectionType, redirectionValue)) return;

    // Ids also come as numbers.
    const given = typeof redirectionValue === 'number' ? String(redirectionValue) : redirectionValue;
    const value = typeof given === 'string' ? given : '';
    if (!value && needsValue.includes(redirectionType)) throw new Error(`${redirectionType} without a value`);
    const redirection = { value, params: additionalParams, notification };
    redirections[redirectionType]({ navigation: withAccessCheck(navigation), ...redirection })?.catch(fail);
  } catch (error) {
    fail(error);
  }
}
