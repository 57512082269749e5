import { useEffect, useState } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { activatedStores, useActiveOffer } from '../../../shared/nearby/activeOffer';
import { VynButton } from '../../../ui/buttons/VynButton';
import { ListError } from '../../../ui/placeholders/ListError';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { RunningOffer } from './RunningOffer';

// Ignores the error here, because the page shows an error message if the query has failed.
const readOffer = () => void activatedStores.refetch().catch(() => {});

/** Shows the active offer, and how much time is left to use the offer. */
export default function OfferTimer() {
  const active = useActiveOffer();
  const [shop, setShop] = useState(active);
  // Doesn't reset `shop` when the offer ends, so that the page can show that the offer has ended.
  if (active && active.exclusiveOfferExpiry !== shop?.exclusiveOfferExpiry) setShop(active);
  useEffect(() => EventLogger.pageEvent({ pageName: 'OfferTimer' }), []);
  useFocusEffect(readOffer);
  return shop ? (
    <RunningOffer key={shop.exclusiveOfferExpiry} shop={shop} isOver={active === null} />
  ) : (
    <NothingActive />
  );
}

function NothingActive() {
  const navigation = useNavigation();
  const { data, hasFailed } = activatedStores.useData();
  return (
    <ScreenWithHeader navigation={navigation} title="Your Offer" isLoading={!data && !hasFailed}>
      {data ? (
        <ListError
          header="You have no active offer"
          description="Choose an offer at a store near you. Activate it at the cash counter before you pay."
        >
          <VynButton text="Stores Near You" onPress={() => navigation.replace('AroundYou')} />
        </ListError>
      ) : (
        <ListError
          hasFailed
          header="We couldn’t load your offer"
          description="Please try again. Your offer may still be active."
        >
          <VynButton text="Retry" onPress={readOffer} />
        </ListError>
      )}
    </ScreenWithHeader>
  );
}
