import type { Offer } from '../../../shared/rewards/offers/Offer';

/**
 * Returns the offers that are useful for travellers: offers in the category "Travel", and offers that are valid abroad.
 * Offers without a category are left out.
 */
export const travelOffersOf = (offers: readonly Offer[]): Offer[] =>
  offers.filter(
    ({ category, international }) => category.length > 0 && (category.includes('Travel') || international),
  );

/** Returns true for international offers whose only category is "Others". These offers are listed in every category. */
const fitsAll = ({ category, international }: Offer) =>
  international && category.length === 1 && category[0] === 'Others';

export const offersIn = (offers: readonly Offer[], chosen: string | null): Offer[] =>
  chosen === null ? [...offers] : offers.filter((offer) => fitsAll(offer) || offer.category.includes(chosen));

export const categoriesOf = (offers: readonly Offer[]): string[] => [
  ...new Set(offers.flatMap(({ category }) => category)),
];
