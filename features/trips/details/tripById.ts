/*
 * Provides a query for each trip id, which the trip page uses to load a single trip.
 */
import { required } from '../../../core/errors/basicValidators';
import { memoize } from '../../../core/helpers/memoize';
import { API_URLS } from '../../../core/requests/API_URLS';
import { createQuery } from '../../../core/requests/createQuery';
import { tripOf } from '../trip/Trip';
import { VynTripsApiService } from '../VynTripsApiService';

export const tripById = memoize((id: string) =>
  createQuery({
    // The id is encoded so that it stays a single path segment: "a/b" becomes "a%2Fb".
    request: () =>
      new VynTripsApiService(`${API_URLS.getTripsData}/${encodeURIComponent(id)}`, {
        validator: (answer) => required(tripOf(answer), 'trip'),
      }).sendRequest(),
  }),
);
