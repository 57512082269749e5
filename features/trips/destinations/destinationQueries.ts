import { arrayAt } from '../../../core/helpers/lookups';
import { memoize } from '../../../core/helpers/memoize';
import { API_URLS } from '../../../core/requests/API_URLS';
import { createQuery } from '../../../core/requests/createQuery';
import { readList } from '../readList';
import { VynTripsApiService } from '../VynTripsApiService';
import { destinationOf } from './Destination';

/**
 * Destinations for a trip of two people that costs `limitAmount` rupees at most. If `limitAmount` is undefined, the
 * cost isn't limited.
 */
export const destinationsWithin = memoize((limitAmount: number | undefined) =>
  createQuery({
    request: () =>
      new VynTripsApiService(API_URLS.getBudgetDestinations, {
        queryParams: {
          style: 'REGULAR',
          passengerCount: 2,
          ...(limitAmount !== undefined && { limitAmount }),
        },
        validator: (answer) => readList(arrayAt('', answer), destinationOf),
      }).sendRequest(),
  }),
);

export const topDestinations = destinationsWithin(undefined);
