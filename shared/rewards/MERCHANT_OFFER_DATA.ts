import { createGlobalState } from '../../core/records/createGlobalState';

interface MerchantOfferData {
  merchantName: string | null;
  enterpriseId: string | number | null;
  /** The merchant's page was opened by a redemption button of the offers page. */
  isFromMerchantPage: boolean;
}

/** The merchant whose page was opened last. */
export const MERCHANT_OFFER_DATA = createGlobalState<MerchantOfferData>(() => ({
  merchantName: null,
  enterpriseId: null,
  isFromMerchantPage: false,
}));
