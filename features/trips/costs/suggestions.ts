import { useEffect } from 'react';
import { listAt } from '../../../core/helpers/lookups';
import { oncePer } from '../../../core/helpers/oncePer';
import { API_URLS } from '../../../core/requests/API_URLS';
import { createReading } from '../../../core/requests/createReading';
import { readList } from '../readList';
import { type Budget, budgetOf } from '../trip/Budget';
import { HOME_ID, VynTripsApiService } from '../VynTripsApiService';

interface Journey {
  destinationLocationId: string | number;
  passengerCount: number;
  dayCount: number;
}

/** With this the company says that it knows nothing of such a journey. */
const NONE = 400;

/** What a journey would probably cost, in each style; nothing where nobody knows. */
const suggestionsFor = oncePer((journey: Journey) =>
  createReading({
    request: () =>
      new VynTripsApiService(API_URLS.getBudgetSuggestions, {
        queryParams: {
          sourceLocationId: HOME_ID,
          ...journey,
          tripStyles: ['REGULAR', 'LUXURY', 'BUDGETED'],
        },
        successResp: [200, NONE],
        validator: (answer, { status }) => (status === NONE ? [] : readList(listAt('', answer), budgetOf)),
      }).sendRequest(),
  }),
);

const noJourney = createReading<Budget[]>({ request: async () => [] });

/**
 * The same for a page, which shows nothing of another journey while it waits. Until it is known how long that takes,
 * nothing can be said.
 */
export function useSuggestions({ destinationLocationId, passengerCount, dayCount }: Partial<Journey>) {
  const reading =
    destinationLocationId !== undefined && passengerCount && dayCount
      ? suggestionsFor({ destinationLocationId, passengerCount, dayCount })
      : noJourney;
  const { data: budgets, hasFailed } = reading.use();
  useEffect(() => void reading.refresh(), [reading]);
  return { budgets, hasFailed, retry: reading.refresh };
}
