import { services } from '../../../core/errors/QuorvelError';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { noticePurchase } from '../../../shared/rewards/deals/noticePurchase';
import { type DealReward, rewardOf } from '../../../shared/rewards/deals/TickingDeal';

/**
 * Fetches the points that the customer has earned with a deal, if the app hasn't shown them yet. Returns null if there
 * are no new points.
 */
export async function readDealReward(): Promise<DealReward | null> {
  const reward = await new APIService(API_URLS.getDealCompletionStatus, {
    service: services.TickingDeal,
    validator: rewardOf,
  }).sendRequest();
  if (reward) noticePurchase();
  return reward;
}
