import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { stringsAt } from '../../../core/helpers/lookups';
import type { Offer } from '../../../shared/rewards/offers/Offer';

/** Filters for the list of offers, in addition to the spending categories. */
export const OFFERS_FILTER_DATA = { moreOffers: ['Online', 'In Store', 'EMI', 'International'] } as const;
type MoreFilter = (typeof OFFERS_FILTER_DATA.moreOffers)[number];

export interface OfferFilters {
  categories: readonly string[];
  more: readonly MoreFilter[];
}

/**
 * Returns the spending categories that the customer can filter by. If the remote config contains no categories, returns
 * the categories of the loaded offers.
 */
export function categoriesOf(offers: readonly Offer[]): string[] {
  const configured = stringsAt('categories', remoteConfigValues.quorvelFilters) ?? [];
  return configured.length > 0 ? configured : [...new Set(offers.flatMap(({ category }) => category))].sort();
}

/**
 * Returns the offers that match the filters: at least one of the selected categories, the selected place (online or in
 * store), and all other selected filters.
 */
export function filterOffers(offers: readonly Offer[], { categories, more }: OfferFilters): Offer[] {
  const wants = (filter: MoreFilter) => more.includes(filter);
  const wantsPlace = wants('Online') !== wants('In Store');
  return offers.filter((offer) => {
    if (categories.length > 0 && !offer.category.some((each) => categories.includes(each))) return false;
    // If `isOffline` is undefined, the offer counts as an online offer. If `isOffline` is null, the place is unknown,
    // and the offer matches neither "Online" nor "In Store".
    if (
      wantsPlace &&
      offer.isOffline !== wants('In Store') &&
      !(wants('Online') && offer.isOffline === undefined)
    )
      return false;
    if (wants('EMI') && !offer.tenure) return false;
    return !wants('International') || offer.international;
  });
}
