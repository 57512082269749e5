import { checkForKey, flagAt, numberAt, recordsAt, textAt } from '../../../core/helpers/lookups';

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

const textsAt = (name: string, record: object): string[] => {
  const value = checkForKey(name, record, true);
  return (Array.isArray(value) ? value : [value]).filter((text) => typeof text === 'string' && text !== '');
};

export function offerOf(record: object): Offer {
  const enterpriseId = textAt('enterpriseId', record) ?? numberAt('enterpriseId', record);
  return {
    offerId: checkForKey('offerId', record, true),
    visaOfferId: textAt('visaOfferId', record),
    enterpriseId,
    merchantName: textAt('merchantName', record),
    offerTitle: textAt('offerTitle', record),
    offerShortTitle: textAt('offerShortTitle', record),
    bannerUrl: textAt('bannerUrl', record),
    newReleaseBanner: textAt('newReleaseBanner', record),
    newReleaseBannerActive: flagAt('newReleaseBannerActive', record) ?? false,
    logUrl: textAt('logUrl', record),
    expiryDate: textAt('expiryDate', record),
    randomImageIndex: numberAt('randomImageIndex', record) ?? 0,
    topBrand: flagAt('topBrand', record) ?? false,
    isOffline: checkForKey('isOffline', record, true),
    // One list says it this way, one the other.
    international: flagAt('international', record) || flagAt('isInternationalOffer', record) || false,
    sameEmiPrice: flagAt('sameEmiPrice', record) ?? false,
    category: textsAt('category', record),
    gallery: textsAt('gallery', record),
    termsAndConditions: (recordsAt('termsAndConditions', record) ?? []).map((term) => ({
      title: textAt('title', term),
    })),
    redemptionCode: textAt('redemptionCode', record),
    redemptionUrl: textAt('redemptionUrl', record),
    redemptionButtons: (recordsAt('redemptionButtons', record) ?? []).map((button) => ({
      text: textAt('text', button),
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
