import { useIsFocused } from '@react-navigation/native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { ActivityHistoryTabsEnums } from '../../../shared/rewards/ActivityHistoryTabsEnums';
import { RewardReceived } from '../../../shared/rewards/deals/RewardReceived';
import { useTickingDealStore } from '../../../shared/rewards/deals/useTickingDealStore';

/** Tells of the points of the deal that is open, on the page in front. */
export function RewardsData({ pageName }: { pageName: string }) {
  const navigation = useNavigation();
  const isInFront = useIsFocused();
  const rewardsData = useTickingDealStore((state) => state.rewardsData);
  const close = () => {
    useTickingDealStore.getState().resetTickingDealState();
    navigation.navigate('Offers');
  };
  const openHistory = () => {
    // The deal is used up: on the way back its page would offer it, and congratulate, once more.
    close();
    navigation.navigate('ActivityHistory', { selectedIndex: ActivityHistoryTabsEnums.Archive });
  };
  return (
    <RewardReceived
      showRewardsModal={isInFront && rewardsData !== null}
      setShowRewardsModal={close}
      completionData={rewardsData}
      onPressAction={openHistory}
      pageName={pageName}
    />
  );
}
