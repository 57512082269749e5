import { createRecord } from '../../core/records/createRecord';

interface MerchantOfferData {
  merchantName: string | null;
  enterpriseId: string | number | null;
  /** The merchant's page was opened by a redemption button of the offers page. */
  isFromMerchantPage: boolean;
}

/** The merchant whose page was opened last. */
export const MERCHANT_OFFER_DATA = createRecord<MerchantOfferData>(() => ({
  merchantName: null,
  enterpriseId: null,
  isFromMerchantPage: false,
}));
