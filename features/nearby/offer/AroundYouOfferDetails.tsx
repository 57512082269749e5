/*
 * Decides from the navigation params what to show. A complete shop is rendered at once, a pair of
 * ids is first resolved to a shop by a request, and anything else leads to the list of nearby
 * brands. The loaded brand details are also written to the shared store.
 */
import { useEffect, useState } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { toast } from '../../../platform/toast';
import type { Shop } from '../../../shared/nearby/Shop';
import { useOfferAroundYouStore } from '../../../shared/nearby/useOfferAroundYouStore';
import { Redirect } from '../../../ui/Redirect';
import { Screen } from '../../../ui/Screen';
import { fetchBrandShops } from '../brands/getOfferDescription';
import { StorePage } from './StorePage';

/**
 * Page of a store with its offers. If the page is opened from the map, it loads the store first, because the map only
 * passes ids.
 */
export default function AroundYouOfferDetails() {
  // The empty object lets a page opened without params reach the redirect below instead of failing
  // here.
  const { shop, storeUuid, storeUuids } = useParams('AroundYouOfferDetails') ?? {};
  if (shop) return <StorePage shop={shop} />;
  if (storeUuid && storeUuids) return <StoreOfBrand storeUuid={storeUuid} storeUuids={storeUuids} />;
  return <Redirect to="AroundYou" />;
}

interface StoreOfBrandProps {
  storeUuid: string;
  /** Ids of all stores of this brand. */
  storeUuids: readonly string[];
}

function StoreOfBrand({ storeUuid, storeUuids }: StoreOfBrandProps) {
  const navigation = useNavigation();
  const [shop, setShop] = useState<Shop>();
  const [hasFailed, setHasFailed] = useState(false);
  useEffect(() => {
    const fail = () => {
      toast.show('Please try again.', 'long');
      setHasFailed(true);
    };
    // Read once with `getState` instead of the hook, so a later change of the selected place
    // doesn't load the stores again while this page is open. Without a place there is nothing to
    // request, which counts as a failure.
    const { selectedCoordinates } = useOfferAroundYouStore.getState();
    if (!selectedCoordinates) return fail();
    fetchBrandShops(storeUuids, selectedCoordinates).then((opened) => {
      useOfferAroundYouStore.setState({ brandOfferDescriptionData: opened });
      // The response covers all the requested stores, so the opened one is picked by its id. If it
      // isn't among them, the customer sees the same error as after a failed request.
      const found = opened.offerAroundMeStoreDetails.find((each) => each.storeUuid === storeUuid);
      if (found) setShop(found);
      else fail();
    }, fail);
  }, [storeUuid, storeUuids]);

  if (shop) return <StorePage shop={shop} />;
  // Loading and error exclude each other: the page loads until either a shop is found or `fail`
  // has run.
  return <Screen navigation={navigation} isLoading={!hasFailed} isError={hasFailed} />;
}
