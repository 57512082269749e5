/*
 * Combines the list of deals with a modal for newly earned points. The list loads `dealHistory`,
 * while the reward is read separately when the tab mounts.
 */
import { useEffect, useState } from 'react';
import { RewardReceived } from '../../../shared/rewards/deals/RewardReceived';
import type { DealReward } from '../../../shared/rewards/deals/TickingDeal';
import { dealHistory } from './histories';
import { PlainList } from './PlainList';
import { readDealReward } from './readDealReward';

/** Lists the customer's deals. If a deal has earned points since the last visit, a modal shows them. */
export function DealsTab() {
  // Holds the modal back until the list has at least one deal, even if the reward arrives first.
  const hasDeals = dealHistory.useData((state) => (state.data?.length ?? 0) > 0);
  const [reward, setReward] = useState<DealReward | null>(null);
  useEffect(() => {
    // Prevents a late answer from setting state after the tab was left. A failed read is ignored:
    // the modal just stays closed.
    let isShown = true;
    readDealReward().then(
      (found) => isShown && setReward(found),
      () => {},
    );
    return () => {
      isShown = false;
    };
  }, []);
  return (
    <>
      <PlainList tab="Archive" history={dealHistory} title="Ticking Deals" />
      <RewardReceived
        showRewardsModal={hasDeals && reward !== null}
        setShowRewardsModal={() => setReward(null)}
        completionData={reward}
        pageName="ActivityHistory"
      />
    </>
  );
}
