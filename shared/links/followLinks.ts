import { analytics } from '../../platform/analytics';
import type { Unsubscribe } from '../../platform/Unsubscribe';
import { takeLinks } from './arrivingLinks';
import { handleDeepLinkdata } from './attributionLinks';
import { dynamicLinkhandler } from './dynamicLinkhandler';
import { handleIntentUrl, paymentTypeOf } from './handleIntentUrl';
import type { RedirectNavigation } from './RedirectNavigation';
import { withAccessCheck } from './withAccessCheck';

/** Opens the bill for "quorvel://app/bill". No other page has a link with this scheme. */
function openBill(url: string, navigation: RedirectNavigation): void {
  if (!/^quorvel:\/\/[^/]*\/bill(\/|$)/.test(url)) return;
  analytics.event('Action_NavBillLink');
  withAccessCheck(navigation).navigate('QuorvelStatement');
}

/** Opens new deep links, and the link that has waited for the home tab. Returns a function that stops listening. */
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
