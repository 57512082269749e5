import { createRecord } from '../../../core/records/createRecord';
import { offerChannels } from './offerChannels';

interface CampaignData {
  selectedMerchantId: string | number | null;
  /** One of `offerChannels`. */
  offerType: string;
}

/** The merchant offer that the next page opens with. */
export const CAMPAIGN_DATA = createRecord<CampaignData>(() => ({
  selectedMerchantId: null,
  offerType: offerChannels.card,
}));
