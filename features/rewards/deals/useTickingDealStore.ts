import { checkForKey } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createStore } from '../../../core/stores/createStore';

/** A merchant's offer that runs for a short time once it was activated. */
export interface TickingDeal {
  offerUuid?: string;
  enterpriseId?: string;
  isActive?: boolean;
  /** When the activated deal ends. */
  expiry?: string | number;
  merchantName?: string;
  merchantLogoUrl?: string;
  offerShortTitle?: string;
  categoryCode?: string;
  /** The position of the card that was pressed, from 1. */
  slot?: number;
}

interface TickingDeals {
  tickingDealsOffers: TickingDeal[];
  /** Loads the deals again; a screen with a list of its own puts its own reload here. */
  fetchTickingDeal(): Promise<void> | void;
  setFetchTickingDeal(fetchTickingDeal: () => Promise<void> | void): void;
}

const dealsAt = (name: string, answer: unknown): TickingDeal[] => {
  const list = checkForKey(name, answer, true);
  return Array.isArray(list) ? list : [];
};

export const useTickingDealStore = createStore<TickingDeals>((set) => ({
  tickingDealsOffers: [],
  async fetchTickingDeal() {
    const answer = await new APIService(API_URLS.getTickingDealsOffers).sendRequest().catch(() => null);
    set({ tickingDealsOffers: [...dealsAt('activatedOffers', answer), ...dealsAt('offers', answer)] });
  },
  setFetchTickingDeal: (fetchTickingDeal) => set({ fetchTickingDeal }),
}));
