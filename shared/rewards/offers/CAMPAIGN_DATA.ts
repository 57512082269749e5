import { createGlobalState } from '../../../core/records/createGlobalState';
import { offerChannels } from './offerChannels';

interface CampaignData {
  selectedMerchantId: string | number | null;
  /** Kind of offers on the merchant offers page. The value is one of `offerChannels`. */
  offerType: string;
}

/** Offer that the customer has selected. The merchant offers page shows this offer first. */
export const CAMPAIGN_DATA = createGlobalState<CampaignData>(() => ({
  selectedMerchantId: null,
  offerType: offerChannels.card,
}));
