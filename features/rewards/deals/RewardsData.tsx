import { useIsFocused } from '@react-navigation/native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { ActivityHistoryTabsEnums } from '../../../shared/rewards/ActivityHistoryTabsEnums';
import { RewardReceived } from '../../../shared/rewards/deals/RewardReceived';
import { useTickingDealStore } from '../../../shared/rewards/deals/useTickingDealStore';

/**
 * Tells the customer how many reward points the current deal has earned. Two pages contain this component, but only the
 * visible page shows the modal.
 */
export function RewardsData({ pageName }: { pageName: string }) {
  const navigation = useNavigation();
  const isInFront = useIsFocused();
  const rewardsData = useTickingDealStore((state) => state.rewardsData);
  const close = () => {
    useTickingDealStore.getState().resetTickingDealState();
    navigation.navigate('Offers');
  };
  const openHistory = () => {
    // Closes the message about the earned points. Otherwise, the message would appear again when the customer returns
    // from the points history.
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
