import { analytics } from '../../platform/analytics';
import type { Unsubscribe } from '../../platform/Unsubscribe';
import { takeLinks } from './arrivingLinks';
import { handleDeepLinkdata } from './attributionLinks';
import { dynamicLinkhandler } from './dynamicLinkhandler';
import { handleIntentUrl, paymentTypeOf } from './handleIntentUrl';
import { heedingApplicants } from './heedingApplicants';
import type { RedirectNavigator } from './RedirectNavigator';

/** "quorvel://app/bill" is the one page with a link of its own. */
function openBill(url: string, navigation: RedirectNavigator): void {
  const [, page] = url.replace(/^.*:\/\//, '').split('/');
  if (page !== 'bill') return;
  analytics.event('Action_NavBillLink');
  heedingApplicants(navigation).navigate('QuorvelStatement');
}

/** While the home tab lives: follows the links that waited for it, and those that come. */
export function followLinks(navigation: RedirectNavigator): Unsubscribe {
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
