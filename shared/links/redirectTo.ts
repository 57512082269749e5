import { EventLogger } from '../../core/logging/EventLogger';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import type { NotificationEvent } from '../../platform/notifications';
import { paramsText } from './paramsOf';
import type { RedirectNavigation } from './RedirectNavigation';
import { needsValue, redirections } from './redirections';
import { withAccessCheck } from './withAccessCheck';

/**
 * Returns false if a link, push notification or banner leads to a page that this customer can't open. Customers who use
 * only UPI can open UPI pages, web pages and the repayment page. They need the repayment page, because they may still
 * owe money on a closed card.
 */
export const validateNotification = (redirectionType: unknown, value?: unknown): boolean =>
  GLOBAL_DATA.skipToUpi !== 'APPROVED' ||
  redirectionType === 'UPI' ||
  redirectionType === 'WEB' ||
  (redirectionType === 'SCREEN' && value === 'ConfirmAmount');

const fail = (error: unknown) =>
  EventLogger.errorLog({ showMessage: false, error, funcName: 'redirectTo', fileName: 'redirectTo' });

/**
 * Opens the page to which a banner, push notification, link, inbox message or web page leads. The values can be
 * untrusted, because invalid values open nothing.
 *
 * Returns immediately. If the page needs a request first, the page opens later.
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

    // Some redirection values are ids, which can be numbers.
    const given = typeof redirectionValue === 'number' ? String(redirectionValue) : redirectionValue;
    const value = typeof given === 'string' ? given : '';
    if (!value && needsValue.includes(redirectionType)) throw new Error(`${redirectionType} without a value`);
    const redirection = { value, params: additionalParams, notification };
    redirections[redirectionType]({ navigation: withAccessCheck(navigation), ...redirection })?.catch(fail);
  } catch (error) {
    fail(error);
  }
}
