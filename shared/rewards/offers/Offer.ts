import { booleanAt, checkForKey, numberAt, objectsAt, stringAt } from '../../../core/helpers/lookups';

/** Button to redeem an offer. A press opens a page of the app or the merchant's website. */
export interface RedemptionButton {
  text?: string;
  redirectType?: unknown;
  redirectValue?: unknown;
}

export interface Offer {
  /**
   * Id as the backend sent it, as a number or a string. Don't convert the id, because the number 1 and the string "1"
   * are different offers.
   */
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
  /** Last day of the offer: "YYYY-MM-DD". */
  expiryDate?: string;
  /** Index of the picture that the app shows if the offer has no image. */
  randomImageIndex: number;
  topBrand: boolean;
  /** True if the offer is valid in physical stores. Null if this is unknown. */
  isOffline: unknown;
  international: boolean;
  /** True if customers can pay in EMIs without extra cost. */
  sameEmiPrice: boolean;
  /** Names of the spending categories, such as "Travel". */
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
    // The backend uses a different field name in some lists of offers.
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

/** Parses list entries that contain an offer in the field `data`. Entries without that field are left out. */
export const offersOf = (entries: readonly object[]): Offer[] =>
  entries.flatMap((entry) => {
    const data = checkForKey('data', entry, true);
    return typeof data === 'object' && data !== null ? offerOf(data) : [];
  });
