/*
 * Selects a top offer in the shared campaign state, logs the press and then navigates.
 */
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { CAMPAIGN_DATA } from './CAMPAIGN_DATA';
import { offerChannels } from './offerChannels';
import { countPress } from './openMerchantOffer';

/** Opens `page` and shows the offer with the id `offerId` first. */
export function openTopOffer(
  navigation: Pick<AppNavigation, 'navigate'>,
  page: 'TopOfferDetails' | 'MerchantOffers',
  offerId: string,
  index: number,
): void {
  // Set before navigating, so the page finds the selection when it opens.
  Object.assign(CAMPAIGN_DATA, { selectedMerchantId: offerId, offerType: offerChannels.card });
  // Logs positions from 1, so index 0 becomes 1.
  countPress('Action_TopPicksForYouClicked', { offerId, index: index + 1 });
  navigation.navigate(page);
}
