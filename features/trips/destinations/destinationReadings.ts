/*
 * Asks the backend for the destinations that two people can visit in the regular style, with or
 * without a cost limit.
 */
import { listAt } from '../../../core/helpers/lookups';
import { oncePer } from '../../../core/helpers/oncePer';
import { API_URLS } from '../../../core/requests/API_URLS';
import { createReading } from '../../../core/requests/createReading';
import { readList } from '../readList';
import { VynTripsApiService } from '../VynTripsApiService';
import { destinationOf } from './Destination';

/** Where two people can go for so many rupees. */
export const destinationsWithin = oncePer((limitAmount: number | undefined) =>
  createReading({
    // The limit is compared with undefined, so a limit of 0 is still sent. Without a limit, the
    // spread of `false` adds nothing and the parameter is left out.
    request: () =>
      new VynTripsApiService(API_URLS.getBudgetDestinations, {
        queryParams: {
          style: 'REGULAR',
          passengerCount: 2,
          ...(limitAmount !== undefined && { limitAmount }),
        },
        validator: (answer) => readList(listAt('', answer), destinationOf),
      }).sendRequest(),
  }),
);

/** Wherever the company knows the costs, whatever they are. */
export const topDestinations = destinationsWithin(undefined);
