import type { Offer } from '../../../shared/rewards/offers/Offer';

/** What is good for whoever travels. An offer without a category is for nobody in particular. */
export const travelOffersOf = (offers: readonly Offer[]): Offer[] =>
  offers.filter(
    ({ category, international }) => category.length > 0 && (category.includes('Travel') || international),
  );

/** What is in no other category and holds abroad fits every traveller. */
const fitsAll = ({ category, international }: Offer) =>
  international && category.length === 1 && category[0] === 'Others';

export const offersIn = (offers: readonly Offer[], chosen: string | null): Offer[] =>
  chosen === null ? [...offers] : offers.filter((offer) => fitsAll(offer) || offer.category.includes(chosen));

/** Only those that occur, so that nobody finds nothing. */
export const categoriesOf = (offers: readonly Offer[]): string[] => [
  ...new Set(offers.flatMap(({ category }) => category)),
];
