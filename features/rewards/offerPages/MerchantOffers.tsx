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
  const offerType = useObserved(() => CAMPAIGN_DATA.offerType);
  // The `key` prop resets the page when another offer is selected.
  return <Offers key={`${offerType} ${chosenId}`} query={merchantOffers(offerType)} chosenId={chosenId} />;
}

interface OffersProps {
  query: ReturnType<typeof merchantOffers>;
  chosenId: typeof CAMPAIGN_DATA.selectedMerchantId;
}

function Offers({ query, chosenId }: OffersProps) {
  const { data, isLoading } = query.useData();
  const [showMoreInfo, setShowMoreInfo] = useState(false);
  /** False until the effect below has run. The page shows no error before, because the cached list may be outdated. */
  const [isChecked, setIsChecked] = useState(false);
  useEffect(() => {
    const known = query.getData();
    // Fetches the list again if it doesn't contain the offer, because the offer may be newer than the list.
    if (known && startingAt(known, chosenId).length === 0) query.invalidate();
    query.fetchIfNeeded();
    setIsChecked(true);
  }, [query, chosenId]);

  const offers = startingAt(data ?? [], chosenId);
  const hasOffer = offers.length > 0;
  const retry = () => {
    query.invalidate();
    query.fetchIfNeeded();
  };
  return (
    <OfferPageFrame hasFailed={!hasOffer && !isLoading && isChecked} onRetry={retry}>
      {hasOffer ? (
        <FlatList
          tabIndex={0}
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
