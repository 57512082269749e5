import { createStore } from '../../core/stores/createStore';
import type { Campaign } from './visibleCampaigns';

interface CampaignStore {
  /** The pages of a league are about the first of them. */
  visibleCampaignData: Campaign[] | null;
  resetCampaignStore: () => void;
}

export const useCampaignStore = createStore<CampaignStore>((set, _get, store) => ({
  visibleCampaignData: null,
  resetCampaignStore: () => set(store.getInitialState(), true),
}));
