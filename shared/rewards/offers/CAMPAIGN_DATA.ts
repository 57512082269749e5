import { createRecord } from '../../../core/records/createRecord';

interface CampaignData {
  selectedMerchantId: string | number | null;
  /** Offer channels joined by commas: "VISA,QUORVEL_OFFERS". */
  offerType: string;
}

/** The merchant offer that the next page opens with. */
export const CAMPAIGN_DATA = createRecord<CampaignData>(() => ({ selectedMerchantId: null, offerType: '' }));
