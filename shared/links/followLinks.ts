import { analytics } from '../../platform/analytics';
import type { Unsubscribe } from '../../platform/Unsubscribe';
import { takeLinks } from './arrivingLinks';
import { handleDeepLinkdata } from './attributionLinks';
import { dynamicLinkhandler } from './dynamicLinkhandler';
import { handleIntentUrl, paymentTypeOf } from './handleIntentUrl';
import type { RedirectNavigation } from './RedirectNavigation';
import { withAccessCheck } from './withAccessCheck';

/** Opens the bill if the URL is "quorvel://app/bill". No other page has a "quorvel://" link. */
function openBill(url: string, navigation: RedirectNavigation): void {
  if (!/^quorvel:\/\/[^/]*\/bill(\/|$)/.test(url)) return;
  analytics.event('Action_NavBillLink');
  withAccessCheck(navigation).navigate('QuorvelStatement');
}

/**
 * Opens the deep links that have already arrived, for example before the login, and all later deep links. Returns a
 * function that stops listening for links.
 */
export function followLinks(navigation: RedirectNavigation): Unsubscribe {
  handleDeepLinkdata();
  dynamicLinkhandler(null, navigation);
  return takeLinks({
    onDynamicLink: (link) => dynamicLinkhandler(link, navigation),
    onUrl(url, startedApp) {
      if (startedApp || !paymentTypeOf(url)) openBill(url, navigation);
      else handleIntentUrl(url);
    },
  });
}
