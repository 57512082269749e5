import { services } from '../../../core/errors/QuorvelError';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { refreshBill } from '../../../shared/repayment/payment/refreshBill';
import { type DealReward, rewardOf } from '../../../shared/rewards/deals/TickingDeal';
import { markPointsOld } from '../../../shared/rewards/points/summaries';

/** The points of a deal that the customer hasn't heard of yet. They come with a purchase of which the app knows nothing. */
export async function readDealReward(): Promise<DealReward | null> {
  const reward = await new APIService(API_URLS.getDealCompletionStatus, {
    service: services.TickingDeal,
    validator: rewardOf,
  }).sendRequest();
  if (reward) {
    refreshBill();
    markPointsOld();
  }
  return reward;
}
