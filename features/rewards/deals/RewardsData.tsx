import { useIsFocused } from '@react-navigation/native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { ActivityHistoryTabsEnums } from '../../../shared/rewards/ActivityHistoryTabsEnums';
import { RewardReceived } from '../../../shared/rewards/deals/RewardReceived';
import { useTickingDealStore } from '../../../shared/rewards/deals/useTickingDealStore';

/**
 * Shows the reward points that the customer has earned with the current deal. Only the page in front shows the dialog.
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
    // Closes the deal first. Otherwise its page would show the message again when the customer returns.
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
