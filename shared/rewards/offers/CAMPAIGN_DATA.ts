import { createGlobalState } from '../../../core/records/createGlobalState';
import { offerChannels } from './offerChannels';

interface CampaignData {
  selectedMerchantId: string | number | null;
  /** One of `offerChannels`. */
  offerType: string;
}

/** Offer that the merchant offers page shows first. */
export const CAMPAIGN_DATA = createGlobalState<CampaignData>(() => ({
  selectedMerchantId: null,
  offerType: offerChannels.card,
}));
