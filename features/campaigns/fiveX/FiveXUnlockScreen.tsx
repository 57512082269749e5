import { useEffect, useState } from 'react';
import { monthBack } from '../../../core/helpers/monthsBack';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import { format5xData } from '../../../shared/campaigns/fiveX/format5xData';
import { monthSummary } from '../../../shared/rewards/points/summaries';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { FiveXUnlocked } from './FiveXUnlocked';

/** Shows the 5X reward points of this month. Customers who haven't unlocked 5X are redirected to the rewards page. */
export default function FiveXUnlockScreen() {
  const navigation = useNavigation();
  const summary = monthSummary(monthBack(0));
  const { data, hasFailed } = summary.useData();
  const fiveX = format5xData(data);
  const isEligible = fiveX?.eligible5x === true;
  /**
   * True after the 5X points have been refetched. Customers aren't redirected before that, because the cached data may
   * not contain the purchase that unlocked 5X.
   */
  const [isNew, setIsNew] = useState(false);
  const isElsewhere = isNew && !isEligible && !hasFailed;

  const load = async () => {
    setIsNew(false);
    summary.invalidate();
    await summary.fetchIfNeeded();
    setIsNew(true);
  };
  useFocusEffect(() => {
    analytics.event('Page_FiveXUnlock');
    load();
  });
  useEffect(() => {
    if (isEligible) EventLogger.handleRating(false, 'FiveXUnlock');
  }, [isEligible]);
  useEffect(() => {
    if (isElsewhere) navigation.whenFocused(() => navigation.navigate('NewRewards'));
  }, [isElsewhere, navigation]);

  return (
    <ScreenWithHeader
      navigation={navigation}
      title="5X Multiplier"
      isLoading={!isEligible && !hasFailed}
      isError={!isEligible && hasFailed}
      errorConfig={{ onRetryPress: load }}
    >
      {fiveX && <FiveXUnlocked data={fiveX} />}
    </ScreenWithHeader>
  );
}
