import { postHogCapture } from '../../../core/logging/postHogCapture';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { analytics } from '../../../platform/analytics';
import { CAMPAIGN_DATA } from './CAMPAIGN_DATA';
import type { Offer } from './Offer';
import type { offerChannels } from './offerChannels';

/** Opens the page with all offers of the kind `offerType`. The page shows `offer` first. */
export function openMerchantOffer(
  navigation: Pick<AppNavigation, 'navigate'>,
  offer: Offer,
  offerType: (typeof offerChannels)[keyof typeof offerChannels],
): void {
  Object.assign(CAMPAIGN_DATA, { selectedMerchantId: offer.offerId, offerType });
  navigation.navigate('MerchantOffers');
}

/** Logs a press on an offer in both analytics services. */
export function countPress(eventName: string, eventProperties: Record<string, unknown>): void {
  postHogCapture.logEvent({ eventName, eventProperties });
  analytics.event(eventName, eventProperties);
}
