import { createGlobalState } from '../../../core/records/createGlobalState';
import { offerChannels } from './offerChannels';

interface CampaignData {
  selectedMerchantId: string | number | null;
  /** One of `offerChannels`. */
  offerType: string;
}

/** The merchant offer that the next page opens with. */
export const CAMPAIGN_DATA = createGlobalState<CampaignData>(() => ({
  selectedMerchantId: null,
  offerType: offerChannels.card,
}));
