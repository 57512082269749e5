import { arrayAt, objectsAt, stringAt } from '../../../core/helpers/lookups';

/** What a store has to offer, in a few pictures. */
interface OfferBadges {
  showExclusive: boolean;
  exclusiveLogo?: string;
  showGiftCard: boolean;
  /** Of the first two offers for everybody; one without a logo has its place too. */
  staticLogos: (string | undefined)[];
  /** How many more there are. */
  extraStatic: number;
}

export function offerBadges(store: unknown): OfferBadges {
  const offers = objectsAt('offers', store) ?? [];
  const logosOf = (isWanted: (type: string) => boolean) =>
    offers
      .filter((offer) => isWanted(stringAt('offerType', offer) ?? ''))
      .map((offer) => stringAt('metaData.data.logUrl', offer));
  const exclusive = logosOf((type) =>
    ['STORE_EXCLUSIVE_OFFER', 'STORE_EXCLUSIVE_OFFER_ALL_POS'].includes(type),
  );
  const forEverybody = logosOf((type) => type === 'STORE_STATIC_OFFER');
  return {
    showExclusive: exclusive.length > 0,
    exclusiveLogo: exclusive.at(-1),
    showGiftCard: arrayAt('storeGifts', store) !== undefined,
    staticLogos: forEverybody.slice(0, 2),
    extraStatic: Math.max(forEverybody.length - 2, 0),
  };
}
