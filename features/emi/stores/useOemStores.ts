/*
 * Keeps the stores of the cities searched so far in component state, so that going back to an
 * earlier city needs no request. `search` adds or replaces the entry of one city and selects it,
 * while `select` only changes which entry `stores` is read from.
 */
import { useState } from 'react';
import { required } from '../../../core/errors/basicValidators';
import { showStandardErrorToast } from '../../../core/errors/showStandardErrorToast';
import { objectsAt } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useTask } from '../../../core/navigation/useTask';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import type { OemStore } from './OemStoreRow';

const storesIn = (city: string): Promise<OemStore[]> =>
  new APIService(API_URLS.oemStores, {
    queryParams: { city },
    // This cast is safe, because all fields of `OemStore` are optional.
    validator: (answer) => required(objectsAt('stores', answer), 'stores') as OemStore[],
  }).sendRequest();

/**
 * Searches for stores by city, and returns the stores of the selected city. `cities` contains the cities of all
 * searches, the latest first.
 */
export function useOemStores() {
  const [found, setFound] = useState<readonly { city: string; stores: OemStore[] }[]>([]);
  const [selected, setSelected] = useState<string | null>(null);
  const { isBusy, run } = useTask();

  return {
    cities: found.map(({ city }) => city),
    selected,
    stores: found.find(({ city }) => city === selected)?.stores,
    isLoading: isBusy,
    select: setSelected,
    search: (typed: string) =>
      run(async () => {
        const city = typed.trim();
        // Blank input ends here, without a request or an error message.
        if (!city) return;
        try {
          const stores = await storesIn(city);
          // Replaces an earlier entry of the same city, so no city is listed twice. With Pune and
          // Delhi known, a new search for Delhi gives Delhi, Pune. The comparison is exact, so
          // "delhi" would become a separate entry.
          setFound((known) => [{ city, stores }, ...known.filter((other) => other.city !== city)]);
          // Runs only after a successful request, so a failed search leaves the previous selection
          // in place.
          setSelected(city);
        } catch (error) {
          showStandardErrorToast(error);
          EventLogger.errorEvent({ pageName: 'OEMSearchScreen', methodName: 'search', error });
        }
      }),
  };
}
