import { EventLogger } from '../../../core/logging/EventLogger';
import { inAppBrowser } from '../../../platform/inAppBrowser';
import { replaceUrlWithRealId } from '../../../shared/links/replaceUrlWithRealId';

const pageName = 'ActivationComponent';

/** Opens a deal's page at its merchant, which is told which customer comes. */
export function inAppBrowserRedirection(link: string): void {
  EventLogger.actionEvent({ action: 'inAppBrowserRedirection', pageName });
  inAppBrowser
    .open(replaceUrlWithRealId(link))
    .catch((error) => EventLogger.errorEvent({ pageName, methodName: 'inAppBrowserRedirection', error }));
}
