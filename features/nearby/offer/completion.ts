import { booleanAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { AroundYouApiService } from '../../../shared/nearby/AroundYouApiService';
import { activatedStores } from '../../../shared/nearby/activeOffer';
import { noticePurchase } from '../../../shared/rewards/deals/noticePurchase';
import { type DealReward, rewardOf } from '../../../shared/rewards/deals/TickingDeal';

/** The backend tells of each reward once, so it is kept until somebody has seen it. */
export const useCompletion = createSessionStore<{ completionData: DealReward | null }>(() => ({
  completionData: null,
}));

/** Asks whether a purchase in a shop has brought its reward. */
export async function fetchCompletionStatus(): Promise<void> {
  const answer = await new AroundYouApiService(API_URLS.fetchCompletionStatus)
    .sendRequest()
    .catch(() => null); // Asked again when the next page shows.
  if (!booleanAt('completed', answer)) return;
  useCompletion.setState({ completionData: rewardOf(answer) });
  noticePurchase();
  // The offer was used up by that purchase.
  activatedStores.refetch().catch(() => {});
}
