import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { stringsAt } from '../../../core/helpers/lookups';
import type { Offer } from '../../../shared/rewards/offers/Offer';

/** Beside the categories. */
export const OFFERS_FILTER_DATA = { moreOffers: ['Online', 'In Store', 'EMI', 'International'] } as const;
type MoreFilter = (typeof OFFERS_FILTER_DATA.moreOffers)[number];

export interface OfferFilters {
  categories: readonly string[];
  more: readonly MoreFilter[];
}

/** The categories to choose from: as they are configured, or those that the offers name. */
export function categoriesOf(offers: readonly Offer[]): string[] {
  const configured = stringsAt('categories', remoteConfigValues.quorvelFilters) ?? [];
  return configured.length > 0 ? configured : [...new Set(offers.flatMap(({ category }) => category))].sort();
}

/** An offer must fit one of the categories, one of the places, and every other wish. */
export function filterOffers(offers: readonly Offer[], { categories, more }: OfferFilters): Offer[] {
  const wants = (filter: MoreFilter) => more.includes(filter);
  const wantsPlace = wants('Online') !== wants('In Store');
  return offers.filter((offer) => {
    if (categories.length > 0 && !offer.category.some((each) => categories.includes(each))) return false;
    // Of some nobody has said where they hold.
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
