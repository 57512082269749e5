import { catchAndThrowTickingDeals } from '../../../core/errors/catchAndThrow';
import { services } from '../../../core/errors/QuorvelError';
import { checkForKey } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { NavigationService } from '../../../core/navigation/NavigationService';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { RetryAbleApiService } from '../../../core/requests/RetryAbleApiService';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { toast } from '../../../platform/toast';
import { noticePurchase } from './noticePurchase';
import { type DealReward, dealsIn, rewardOf, type TickingDeal } from './TickingDeal';
import { TickingDealStatusEnums } from './TickingDealStatusEnums';

interface TickingDeals {
  tickingDealsOffers: TickingDeal[];
  currentDeal: TickingDeal | null;
  rewardsData: DealReward | null;
  /** Running request that polls the status of the current deal. Null if the status isn't polled. */
  retryReq: RetryAbleApiService | null;
  fetchTickingDeal: () => Promise<void>;
  setCurrentDeal: (deal: TickingDeal) => void;
  /**
   * Polls the status of the current deal until the customer has earned the reward or the deal expires. Does nothing if
   * the status is already being polled.
   */
  checkStatus: () => Promise<void>;
  cancelRequest: () => void;
  resetTickingDealState: () => void;
}

const DEAL_PAGES: readonly (string | undefined)[] = ['DealDetails', 'DealActivation'];

/**
 * Tells the customer that the deal has expired. Opens the list of offers only if the customer is still on a page of
 * this deal.
 */
function showExpiry(): void {
  toast.show('Offer Expired', 'long');
  const navigation = new NavigationService();
  if (DEAL_PAGES.includes(navigation.currentRouteName)) navigation.navigate('Offers');
}

export const useTickingDealStore = createSessionStore<TickingDeals>((set, get) => ({
  tickingDealsOffers: [],
  currentDeal: null,
  rewardsData: null,
  retryReq: null,

  async fetchTickingDeal() {
    const answer = await new APIService(API_URLS.getTickingDealsOffers).sendRequest().catch(() => null);
    set({ tickingDealsOffers: dealsIn(answer) });
  },

  setCurrentDeal(currentDeal) {
    get().resetTickingDealState();
    set({ currentDeal });
  },

  async checkStatus() {
    const { currentDeal, retryReq: running } = get();
    const { customerOfferId, offerUuid } = currentDeal ?? {};
    if (running || !customerOfferId || !offerUuid) return;
    const path = [customerOfferId, offerUuid].map((id) => `/${encodeURIComponent(id)}`).join('');
    const retryReq = new RetryAbleApiService<unknown>(API_URLS.getDealStatus + path, {
      service: services.TickingDeal,
      retryDelay: 5000,
      availableRetryCount: Number.POSITIVE_INFINITY,
      checkCanRetry(answer) {
        const status = checkForKey('customerOfferStatus', answer, true);
        if (status === TickingDealStatusEnums.COMPLETED) {
          set({ rewardsData: rewardOf(answer) });
          noticePurchase();
        } else if (status === TickingDealStatusEnums.EXPIRED) showExpiry();
        else return true;
        return false;
      },
    });
    set({ retryReq });
    try {
      await retryReq.sendRequest();
    } catch (error) {
      sendErrorToFirebase(catchAndThrowTickingDeals(error, 'checkTickingDealStatus'));
    }
    // `retryReq` may already contain a newer request, which polls the status of another deal. That request must stay.
    if (get().retryReq === retryReq) set({ retryReq: null });
  },

  cancelRequest() {
    get().retryReq?.cancelRetryReq();
    set({ retryReq: null });
  },

  resetTickingDealState() {
    get().cancelRequest();
    set({ currentDeal: null, rewardsData: null });
  },
}));
