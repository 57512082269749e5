import { createGlobalState } from '../../core/records/createGlobalState';

interface MerchantOfferData {
  merchantName: string | null;
  enterpriseId: string | number | null;
  /** True if the customer has opened the merchant's website with a button on the offers page. */
  isFromMerchantPage: boolean;
}

/**
 * Merchant whose offer the customer has opened last. The page `WebRedirection` logs this data when it shows the
 * merchant's website.
 */
export const MERCHANT_OFFER_DATA = createGlobalState<MerchantOfferData>(() => ({
  merchantName: null,
  enterpriseId: null,
  isFromMerchantPage: false,
}));
