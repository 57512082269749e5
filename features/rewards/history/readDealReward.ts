import { services } from '../../../core/errors/QuorvelError';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { noticePurchase } from '../../../shared/rewards/deals/noticePurchase';
import { type DealReward, rewardOf } from '../../../shared/rewards/deals/TickingDeal';

/** Fetches the points of a completed deal that the customer hasn't been told about. Returns null if there are none. */
export async function readDealReward(): Promise<DealReward | null> {
  const reward = await new APIService(API_URLS.getDealCompletionStatus, {
    service: services.TickingDeal,
    validator: rewardOf,
  }).sendRequest();
  if (reward) noticePurchase();
  return reward;
}
