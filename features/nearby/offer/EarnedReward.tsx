import { useIsFocused } from '@react-navigation/native';
import { flagAt } from '../../../core/helpers/lookups';
import { useReturnToApp } from '../../../core/helpers/useReturnToApp';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { API_URLS } from '../../../core/requests/API_URLS';
import { createStore } from '../../../core/stores/createStore';
import { AroundYouApiService } from '../../../shared/nearby/AroundYouApiService';
import { activatedStores } from '../../../shared/nearby/activeOffer';
import { RewardReceived } from '../../../shared/rewards/deals/RewardReceived';
import { type DealReward, rewardOf } from '../../../shared/rewards/deals/TickingDeal';
import { pointsBalance } from '../../../shared/rewards/points/pointsBalance';

/** The company tells of each reward once, so it is kept until somebody has seen it. */
const useCompletion = createStore<{ completionData: DealReward | null }>(() => ({ completionData: null }));

async function fetchCompletionStatus(): Promise<void> {
  const answer = await new AroundYouApiService(API_URLS.fetchCompletionStatus)
    .sendRequest()
    .catch(() => null); // Asked again when the next page shows.
  if (!flagAt('completed', answer)) return;
  useCompletion.setState({ completionData: rewardOf(answer) });
  pointsBalance.markOld();
  // It was used up by that purchase.
  activatedStores.readAgain().catch(() => {});
}

/** Tells of the points that a purchase in a shop has brought, on whichever page of the shops is in front. */
export function EarnedReward({ pageName }: { pageName: string }) {
  const navigation = useNavigation();
  const isInFront = useIsFocused();
  const { completionData } = useCompletion();
  useFocusEffect(() => void fetchCompletionStatus());
  useReturnToApp(() => void (navigation.isFocused() && fetchCompletionStatus()));

  const close = () => useCompletion.setState({ completionData: null });
  return (
    <RewardReceived
      showRewardsModal={isInFront && completionData !== null}
      setShowRewardsModal={close}
      completionData={completionData}
      onPressAction={() => {
        close();
        navigation.navigate('AroundYouActivityHistory');
      }}
      pageName={pageName}
    />
  );
}
