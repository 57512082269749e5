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
 * Page with the offers of the list that the customer came from. The customer swipes from offer to offer, starting with
 * the selected one.
 */
export default function MerchantOffers() {
  const chosenId = useObserved(() => CAMPAIGN_DATA.selectedMerchantId);
  const query = merchantOffers(useObserved(() => CAMPAIGN_DATA.offerType));
  const { data, hasFailed } = query.use();
  const [showMoreInfo, setShowMoreInfo] = useState(false);
  useEffect(() => void query.fetchIfNeeded(), [query]);

  const offers = data && startingAt(data, chosenId);
  const retry = () => {
    query.invalidate();
    query.fetchIfNeeded();
  };
  return (
    <OfferPageFrame hasFailed={offers ? offers.length === 0 : hasFailed} onRetry={retry}>
      {offers && (
        <FlatList
          tabIndex={0}
          // A new selection resets the list to its first page.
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
      )}
    </OfferPageFrame>
  );
}
