import { arrayAt, objectsAt, stringAt } from '../../../core/helpers/lookups';

interface OfferBadges {
  showExclusive: boolean;
  exclusiveLogo?: string;
  showGiftCard: boolean;
  /**
   * Logo URLs of the store's first two static offers, which every customer gets automatically. Undefined for an offer
   * without a logo.
   */
  staticLogos: (string | undefined)[];
  /**
   * Number of static offers after the first two. The store card shows no logos for these offers, only their number,
   * such as "+3".
   */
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
