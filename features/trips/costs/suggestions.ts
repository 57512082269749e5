import { useEffect } from 'react';
import { arrayAt } from '../../../core/helpers/lookups';
import { memoize } from '../../../core/helpers/memoize';
import { API_URLS } from '../../../core/requests/API_URLS';
import { createQuery } from '../../../core/requests/createQuery';
import { readList } from '../readList';
import { type Budget, budgetOf } from '../trip/Budget';
import { HOME_ID, VynTripsApiService } from '../VynTripsApiService';

interface Journey {
  destinationLocationId: string | number;
  passengerCount: number;
  dayCount: number;
}

/** HTTP status that the backend returns if it has no cost data for a destination. */
const NO_DATA_STATUS = 400;

/** Estimated costs of a trip, one for each travel style. Empty if the backend has no cost data for the destination. */
const suggestionsFor = memoize((journey: Journey) =>
  createQuery({
    request: () =>
      new VynTripsApiService(API_URLS.getBudgetSuggestions, {
        queryParams: {
          sourceLocationId: HOME_ID,
          ...journey,
          tripStyles: ['REGULAR', 'LUXURY', 'BUDGETED'],
        },
        successResp: [200, NO_DATA_STATUS],
        validator: (answer, { status }) =>
          status === NO_DATA_STATUS ? [] : readList(arrayAt('', answer), budgetOf),
      }).sendRequest(),
  }),
);

const noJourney = createQuery<Budget[]>({ request: async () => [] });

/**
 * Loads the estimated costs of a trip. `budgets` is undefined during the request. If the destination, the travellers or
 * the days are unknown, no request is sent and `budgets` is empty.
 */
export function useSuggestions({ destinationLocationId, passengerCount, dayCount }: Partial<Journey>) {
  const query =
    destinationLocationId !== undefined && passengerCount && dayCount
      ? suggestionsFor({ destinationLocationId, passengerCount, dayCount })
      : noJourney;
  const { data: budgets, hasFailed } = query.useData();
  useEffect(() => void query.fetchIfNeeded(), [query]);
  return { budgets, hasFailed, retry: query.fetchIfNeeded };
}
