import { useEffect, useState } from 'react';
import { services } from '../../../core/errors/QuorvelError';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { type DealReward, rewardOf } from '../../../shared/rewards/deals/TickingDeal';
import { RewardReceived } from '../deals/RewardReceived';
import { dealHistory } from './histories';
import { PlainList } from './PlainList';

const fetchOfferCompletion = () =>
  new APIService(API_URLS.getDealCompletionStatus, {
    service: services.TickingDeal,
    validator: rewardOf,
  }).sendRequest();

/** Deals that were taken, and the points of one that the customer hasn't heard of yet. */
export function DealsTab() {
  const hasDeals = dealHistory.use((state) => (state.data?.length ?? 0) > 0);
  const [reward, setReward] = useState<DealReward | null>(null);
  useEffect(() => {
    let isShown = true;
    fetchOfferCompletion().then(
      (found) => isShown && setReward(found),
      () => {},
    );
    return () => {
      isShown = false;
    };
  }, []);
  return (
    <>
      <PlainList tab="Archive" history={dealHistory} />
      <RewardReceived
        showRewardsModal={hasDeals && reward !== null}
        setShowRewardsModal={() => setReward(null)}
        completionData={reward}
        pageName="ActivityHistory"
      />
    </>
  );
}
