import { postHogCapture } from '../../../core/logging/postHogCapture';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { analytics } from '../../../platform/analytics';
import { CAMPAIGN_DATA } from './CAMPAIGN_DATA';
import type { Offer } from './Offer';
import type { offerChannels } from './offerChannels';

/** The page of offers shows all of these channels, this one first. */
export function openMerchantOffer(
  navigation: Pick<AppNavigation, 'navigate'>,
  offer: Offer,
  offerType: (typeof offerChannels)[keyof typeof offerChannels],
): void {
  Object.assign(CAMPAIGN_DATA, { selectedMerchantId: offer.offerId, offerType });
  navigation.navigate('MerchantOffers');
}

/** For both services that count what customers press. */
export function countPress(eventName: string, eventProperties: Record<string, unknown>): void {
  postHogCapture.logEvent({ eventName, eventProperties });
  analytics.event(eventName, eventProperties);
}
