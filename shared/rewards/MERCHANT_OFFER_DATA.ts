import { createGlobalState } from '../../core/records/createGlobalState';

interface MerchantOfferData {
  merchantName: string | null;
  enterpriseId: string | number | null;
  /** True if a redemption button on the offers page opened the merchant's page. */
  isFromMerchantPage: boolean;
}

/** Merchant whose page was opened last. */
export const MERCHANT_OFFER_DATA = createGlobalState<MerchantOfferData>(() => ({
  merchantName: null,
  enterpriseId: null,
  isFromMerchantPage: false,
}));
