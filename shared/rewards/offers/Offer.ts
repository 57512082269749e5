import { booleanAt, checkForKey, numberAt, objectsAt, stringAt } from '../../../core/helpers/lookups';

/** How an offer is taken up: by a page of the app, or at the merchant's. */
export interface RedemptionButton {
  text?: string;
  redirectType?: unknown;
  redirectValue?: unknown;
}

/** What a merchant gives to whoever pays with the card. */
export interface Offer {
  /** As it came: a number and a text are different offers. */
  offerId: unknown;
  visaOfferId?: string;
  enterpriseId?: string | number;
  merchantName?: string;
  offerTitle?: string;
  offerShortTitle?: string;
  bannerUrl?: string;
  newReleaseBanner?: string;
  newReleaseBannerActive: boolean;
  logUrl?: string;
  /** The last day, "YYYY-MM-DD". */
  expiryDate?: string;
  /** Which of the app's own pictures stands for a missing one. */
  randomImageIndex: number;
  topBrand: boolean;
  /** In shops; null where nobody has said. */
  isOffline: unknown;
  international: boolean;
  /** Paid in parts it costs the same. */
  sameEmiPrice: boolean;
  /** Names of spend categories. */
  category: string[];
  gallery: string[];
  termsAndConditions: { title?: string }[];
  redemptionCode?: string;
  redemptionUrl?: string;
  redemptionButtons: RedemptionButton[];
  minTxnAmount: unknown;
  tenure: unknown;
  maxCashback: unknown;
}

const stringsAt = (name: string, record: object): string[] => {
  const value = checkForKey(name, record, true);
  return (Array.isArray(value) ? value : [value]).filter((text) => typeof text === 'string' && text !== '');
};

export function offerOf(record: object): Offer {
  const enterpriseId = stringAt('enterpriseId', record) ?? numberAt('enterpriseId', record);
  return {
    offerId: checkForKey('offerId', record, true),
    visaOfferId: stringAt('visaOfferId', record),
    enterpriseId,
    merchantName: stringAt('merchantName', record),
    offerTitle: stringAt('offerTitle', record),
    offerShortTitle: stringAt('offerShortTitle', record),
    bannerUrl: stringAt('bannerUrl', record),
    newReleaseBanner: stringAt('newReleaseBanner', record),
    newReleaseBannerActive: booleanAt('newReleaseBannerActive', record) ?? false,
    logUrl: stringAt('logUrl', record),
    expiryDate: stringAt('expiryDate', record),
    randomImageIndex: numberAt('randomImageIndex', record) ?? 0,
    topBrand: booleanAt('topBrand', record) ?? false,
    isOffline: checkForKey('isOffline', record, true),
    // One list says it this way, one the other.
    international: booleanAt('international', record) || booleanAt('isInternationalOffer', record) || false,
    sameEmiPrice: booleanAt('sameEmiPrice', record) ?? false,
    category: stringsAt('category', record),
    gallery: stringsAt('gallery', record),
    termsAndConditions: (objectsAt('termsAndConditions', record) ?? []).map((term) => ({
      title: stringAt('title', term),
    })),
    redemptionCode: stringAt('redemptionCode', record),
    redemptionUrl: stringAt('redemptionUrl', record),
    redemptionButtons: (objectsAt('redemptionButtons', record) ?? []).map((button) => ({
      text: stringAt('text', button),
      redirectType: checkForKey('redirectType', button, true),
      redirectValue: checkForKey('redirectValue', button, true),
    })),
    minTxnAmount: checkForKey('minTxnAmount', record, true),
    tenure: checkForKey('tenure', record, true),
    maxCashback: checkForKey('maxCashback', record, true),
  };
}

/** The offers of a list whose entries hold them as `data`; an entry without is left out. */
export const offersOf = (entries: readonly object[]): Offer[] =>
  entries.flatMap((entry) => {
    const data = checkForKey('data', entry, true);
    return typeof data === 'object' && data !== null ? offerOf(data) : [];
  });
