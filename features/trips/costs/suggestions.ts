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

/** With this the backend says that it knows nothing of such a journey. */
const NO_DATA_STATUS = 400;

/** What a journey would probably cost, in each style; nothing where nobody knows. */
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
        validator: (answer, { status }) => (status === NO_DATA_STATUS ? [] : readList(arrayAt('', answer), budgetOf)),
      }).sendRequest(),
  }),
);

const noJourney = createQuery<Budget[]>({ request: async () => [] });

/**
 * The same for a page, which shows nothing of another journey while it waits. Until it is known how long that takes,
 * nothing can be said.
 */
export function useSuggestions({ destinationLocationId, passengerCount, dayCount }: Partial<Journey>) {
  const query =
    destinationLocationId !== undefined && passengerCount && dayCount
      ? suggestionsFor({ destinationLocationId, passengerCount, dayCount })
      : noJourney;
  const { data: budgets, hasFailed } = query.use();
  useEffect(() => void query.fetchIfNeeded(), [query]);
  return { budgets, hasFailed, retry: query.fetchIfNeeded };
}
