import { booleanAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { AroundYouApiService } from '../../../shared/nearby/AroundYouApiService';
import { activatedStores } from '../../../shared/nearby/activeOffer';
import { noticePurchase } from '../../../shared/rewards/deals/noticePurchase';
import { type DealReward, rewardOf } from '../../../shared/rewards/deals/TickingDeal';

/** Reward that the customer hasn't seen yet. It must be stored, because the backend returns each reward only once. */
export const useCompletion = createSessionStore<{ completionData: DealReward | null }>(() => ({
  completionData: null,
}));

/** Checks whether the customer has earned a reward with a purchase in a store. */
export async function fetchCompletionStatus(): Promise<void> {
  const answer = await new AroundYouApiService(API_URLS.fetchCompletionStatus)
    .sendRequest()
    .catch(() => null); // Ignores errors, because the next page that gets the focus calls this function again.
  if (!booleanAt('completed', answer)) return;
  useCompletion.setState({ completionData: rewardOf(answer) });
  noticePurchase();
  // Refetches the active offer, because the customer's purchase in the store has ended it.
  activatedStores.refetch().catch(() => {});
}
