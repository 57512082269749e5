import { arrayAt } from '../../../core/helpers/lookups';
import { memoize } from '../../../core/helpers/memoize';
import { API_URLS } from '../../../core/requests/API_URLS';
import { createQuery } from '../../../core/requests/createQuery';
import { readList } from '../readList';
import { VynTripsApiService } from '../VynTripsApiService';
import { destinationOf } from './Destination';

/** Destinations that two people can visit for up to `limitAmount` rupees. */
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

/** Destinations for any budget. */
export const topDestinations = destinationsWithin(undefined);
