import { EventLogger } from '../../../core/logging/EventLogger';
import { inAppBrowser } from '../../../platform/inAppBrowser';
import { replaceUrlWithRealId } from '../../../shared/links/replaceUrlWithRealId';

const pageName = 'ActivationComponent';

/** Opens the merchant's page of a deal in the in-app browser. The URL contains the customer's id. */
export function inAppBrowserRedirection(link: string): void {
  EventLogger.actionEvent({ action: 'inAppBrowserRedirection', pageName });
  inAppBrowser
    .open(replaceUrlWithRealId(link))
    .catch((error) => EventLogger.errorEvent({ pageName, methodName: 'inAppBrowserRedirection', error }));
}
