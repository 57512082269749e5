import { useEffect } from 'react';
import { EventLogger } from '../../core/logging/EventLogger';
import { withoutUrlParams } from '../../core/logging/withoutUrlParams';
import { useFocusEffect } from '../../core/navigation/useFocusEffect';
import { useParams } from '../../core/navigation/useParams';
import type { VisitedPage } from '../../platform/webView';
import { MERCHANT_OFFER_DATA } from '../../shared/rewards/MERCHANT_OFFER_DATA';
import { CardDetailsBox } from './CardDetailsBox';
import { PageInApp } from './PageInApp';
import { useWebRedirection } from './useWebRedirection';

/**
 * Shortens a URL for analytics. Removes everything up to the first dot, such as "https://www.", and limits the rest to
 * 99 characters.
 */
const trimUrl = (url: string): string => url.slice(url.indexOf('.') + 1).slice(0, 99);

export function logMerchantPage({ title, url }: Pick<VisitedPage, 'title' | 'url'>): void {
  const { isFromMerchantPage, merchantName, enterpriseId } = MERCHANT_OFFER_DATA;
  if (!isFromMerchantPage || !title) return;
  EventLogger.actionEvent({
    pageName: 'Page_MerchantOffers',
    action: 'Web_CTA_Clicked',
    'Merchant Name': merchantName,
    'Enterprise ID': enterpriseId,
    'Page Title': title.slice(0, 99),
    'Page URL': trimUrl(withoutUrlParams(url)),
  });
}

/**
 * Shows a merchant's web page. The customer's card details are above the web page, so that the customer can copy them
 * into the payment form.
 */
export default function WebRedirection() {
  const link = useParams('WebRedirection')?.link;
  // Hides the card details when the customer leaves the page. They would be visible above the next merchant's page
  // otherwise.
  useFocusEffect(() => useWebRedirection.getState().resetState);
  // A notification can open the next merchant's page on this screen, which then keeps its focus.
  useEffect(() => useWebRedirection.getState().resetState, [link]);

  return (
    <PageInApp url={link} loaderSize={100} onNavigate={logMerchantPage}>
      <CardDetailsBox />
    </PageInApp>
  );
}
