import type { Offer } from '../../../shared/rewards/offers/Offer';

/**
 * Returns the offers for travellers: travel offers and offers that are valid abroad. Offers without a category are left
 * out.
 */
export const travelOffersOf = (offers: readonly Offer[]): Offer[] =>
  offers.filter(
    ({ category, international }) => category.length > 0 && (category.includes('Travel') || international),
  );

/**
 * Returns true for offers that are shown in every category: they are valid abroad and only have the category "Others".
 */
const fitsAll = ({ category, international }: Offer) =>
  international && category.length === 1 && category[0] === 'Others';

export const offersIn = (offers: readonly Offer[], chosen: string | null): Offer[] =>
  chosen === null ? [...offers] : offers.filter((offer) => fitsAll(offer) || offer.category.includes(chosen));

/** Returns the categories that have at least one offer. */
export const categoriesOf = (offers: readonly Offer[]): string[] => [
  ...new Set(offers.flatMap(({ category }) => category)),
];
