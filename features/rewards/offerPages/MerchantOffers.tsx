import { useEffect, useState } from 'react';
import { FlatList } from 'react-native';
import { useObserved } from '../../../core/records/observable';
import { CAMPAIGN_DATA } from '../../../shared/rewards/offers/CAMPAIGN_DATA';
import { merchantOffers } from '../../../shared/rewards/offers/offerQueries';
import { SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { OfferDetails } from './OfferDetails';
import { OfferPageFrame } from './OfferPageFrame';
import { startingAt } from './startingAt';

/**
 * Shows each offer of a list on a page of its own, starting with the selected offer. The customer swipes to see the
 * next offer.
 */
export default function MerchantOffers() {
  const chosenId = useObserved(() => CAMPAIGN_DATA.selectedMerchantId);
  const query = merchantOffers(useObserved(() => CAMPAIGN_DATA.offerType));
  const { data, isLoading } = query.use();
  const [showMoreInfo, setShowMoreInfo] = useState(false);
  /**
   * Id of the offer for which the list was last checked. Before this check, the page shows no error, because the list may
   * be outdated.
   */
  const [checkedId, setCheckedId] = useState<typeof chosenId>();
  useEffect(() => {
    const known = query.getData();
    // Fetches the list again if it doesn't contain the offer, because the offer may be newer than the list.
    if (known && startingAt(known, chosenId).length === 0) query.invalidate();
    query.fetchIfNeeded();
    setCheckedId(chosenId);
  }, [query, chosenId]);

  const offers = startingAt(data ?? [], chosenId);
  const hasOffer = offers.length > 0;
  const retry = () => {
    query.invalidate();
    query.fetchIfNeeded();
  };
  return (
    <OfferPageFrame hasFailed={!hasOffer && !isLoading && checkedId === chosenId} onRetry={retry}>
      {hasOffer ? (
        <FlatList
          tabIndex={0}
          // The `key` prop resets the list to its first page when the customer selects another offer.
          key={String(chosenId)}
          horizontal
          pagingEnabled
          data={offers}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item }) => (
            <OfferDetails
              offer={item}
              pageName="MerchantOffers"
              showMoreInfo={showMoreInfo}
              toggleMoreInfo={() => setShowMoreInfo(!showMoreInfo)}
            />
          )}
          extraData={showMoreInfo}
          getItemLayout={(_, index) => ({ length: SCREEN_WIDTH, offset: SCREEN_WIDTH * index, index })}
          initialNumToRender={1}
          windowSize={3}
          showsHorizontalScrollIndicator={false}
        />
      ) : undefined}
    </OfferPageFrame>
  );
}
