/*
 * Searches for stores within a radius of a location and exposes the result as React state.
 * `search` remembers the place and radius, clears the previous result, and runs the store request
 * alongside a refetch of the activated stores. The result is published once both have ended. A
 * counter in a ref numbers the searches, so that a late answer can't overwrite that of a newer
 * search.
 */
import { useRef, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf, showErrorToast } from '../../../core/errors/showErrorToast';
import { API_URLS } from '../../../core/requests/API_URLS';
import type { LatLng } from '../../../platform/position';
import { toast } from '../../../platform/toast';
import { AROUND_YOU_FILTER_DATA } from '../../../shared/nearby/AROUND_YOU_FILTER_DATA';
import { AroundYouApiService, offerTypes } from '../../../shared/nearby/AroundYouApiService';
import { activatedStores } from '../../../shared/nearby/activeOffer';
import { physicalStoresIn, type Shop } from '../../../shared/nearby/Shop';
import { physicalStoresCache } from '../../../shared/nearby/stores/physicalStoresCache';

const texts = { 0: 'Something went wrong!', 401: 'Something went wrong!' };

/**
 * `radius` is in kilometres but the request takes metres, so the default of 5 is sent as 5000. The
 * store filter is read on each call, and a category is sent only if one is set.
 */
const getNearByStores = ({ latitude, longitude }: LatLng, radius: number): Promise<Shop[]> => {
  const { storeFilter } = AROUND_YOU_FILTER_DATA;
  return new AroundYouApiService(API_URLS.emiStoreLocator, {
    queryParams: {
      lat: latitude,
      lon: longitude,
      radiusInMeters: radius * 1000,
      offerTypes,
      ...(storeFilter && { categoryCode: storeFilter }),
      storeGiftVouchers: true,
    },
    // If the session has expired, this request doesn't open the login dialog, because the request of `activatedStores`
    // already opens it.
    hasOwn401: true,
    validator: physicalStoresIn,
  }).sendRequest();
};

/** Returns the stores near a location. Stores with an active offer are first. */
export function useNearbyStores() {
  const [place, setPlace] = useState<LatLng | null>(null);
  const [radius, setRadius] = useState(5);
  /** Null while the stores are loading. */
  const [stores, setStores] = useState<readonly Shop[] | null>(null);
  const [hasFailed, setHasFailed] = useState(false);
  const lastSearch = useRef(0);
  const activated = activatedStores.useData(({ data }) => data);

  // Omitted arguments fall back to the current place and radius: `search()` repeats the search,
  // and `search(undefined, 10)` changes only the radius. Before a place is known, the call does
  // nothing.
  async function search(around = place, within = radius): Promise<void> {
    if (!around) return;
    const turn = ++lastSearch.current;
    setPlace(around);
    setRadius(within);
    setStores(null);
    setHasFailed(false);
    try {
      // Handles its own failure, because the nearby stores are still useful without the activated
      // ones.
      const activating = activatedStores.refetch().catch((error) => {
        if (httpStatusOf(error) === undefined && !isSessionExpired(error))
          toast.show('Something went wrong while fetching exclusive offer. Please come back later!', 'long');
      });
      const found = await getNearByStores(around, within);
      if (turn !== lastSearch.current) return;
      // An empty result leaves the stores of an earlier search in the cache.
      if (found.length > 0) physicalStoresCache.physicalStores = found;
      // Waiting here lets both groups of stores appear together. A newer search may start
      // meanwhile, so the turn is checked again afterwards.
      await activating;
      if (turn === lastSearch.current) setStores(found);
    } catch (error) {
      if (turn !== lastSearch.current) return;
      setHasFailed(true);
      showErrorToast(error, texts, 'Error in service!', 'long');
    }
  }

  return {
    radius,
    stores: stores && [...(activated ?? []), ...stores],
    hasFailed,
    search,
  };
}
