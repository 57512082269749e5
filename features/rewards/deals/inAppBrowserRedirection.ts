import { EventLogger } from '../../../core/logging/EventLogger';
import { inAppBrowser } from '../../../platform/inAppBrowser';
import { replaceUrlWithRealId } from '../../../shared/links/replaceUrlWithRealId';

const pageName = 'ActivationComponent';

/** Opens the merchant's page for a deal in the in-app browser, and adds the customer's id to the URL. */
export function inAppBrowserRedirection(link: string): void {
  EventLogger.actionEvent({ action: 'inAppBrowserRedirection', pageName });
  inAppBrowser
    .open(replaceUrlWithRealId(link))
    .catch((error) => EventLogger.errorEvent({ pageName, methodName: 'inAppBrowserRedirection', error }));
}
