import { useIsFocused } from '@react-navigation/native';
import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { RewardReceived } from '../../../shared/rewards/deals/RewardReceived';
import { fetchCompletionStatus, useCompletion } from './completion';

/**
 * Shows the reward points that the customer has earned with a purchase in a store. Checks for new rewards when the page
 * gets the focus.
 */
export function EarnedReward({ pageName }: { pageName: string }) {
  const navigation = useNavigation();
  const isInFront = useIsFocused();
  const { completionData } = useCompletion();
  useFocusEffect(() => void fetchCompletionStatus());
  useOnForeground(() => void (navigation.isFocused() && fetchCompletionStatus()));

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
