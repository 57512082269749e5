import { arrayAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import type { Validator } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import type { QueryParams } from '../../../core/requests/UrlHelper';
import { readList } from '../readList';
import { VynTripsApiService } from '../VynTripsApiService';
import { type Trip, tripOf } from './Trip';

const request = <Valid>(queryParams: QueryParams, validator: Validator<Valid>) =>
  new VynTripsApiService(API_URLS.getTripsData, { queryParams, validator }).sendRequest();

const ask = <Valid>(queryParams: QueryParams, validator: Validator<Valid>) =>
  createQuery({ request: () => request(queryParams, validator) });

const tripsIn = (answer: unknown): Trip[] => readList(arrayAt('', answer), tripOf);

/** Customer's most relevant trip, which the backend selects. Null if the customer has no trips. */
export const topTrip = ask(
  { statuses: ['UPCOMING', 'LIVE', 'COMPLETED'], limit: 1 },
  // The response can be a single trip instead of an array.
  (answer): Trip | null => readList(arrayAt('', answer) ?? [answer], tripOf)[0] ?? null,
);

/** Customer's upcoming trips and completed trips. Trips that have started but aren't completed are in neither list. */
export const customerTrips = ask({ statuses: ['UPCOMING', 'COMPLETED'] }, (answer) => {
  const trips = tripsIn(answer);
  const having = (status: string) => trips.filter((trip) => trip.status === status);
  return { upcoming: having('UPCOMING'), completed: having('COMPLETED') };
});

/** Fetches the customer's upcoming and current trips from the backend, without using the cache. */
export const askOpenTrips = (): Promise<Trip[]> => request({ statuses: ['UPCOMING', 'LIVE'] }, tripsIn);

/**
 * Refetches the customer's trips. Call this function when a page with trips opens, and after a trip was created or
 * removed.
 */
export function refreshTrips(): void {
  for (const query of [topTrip, customerTrips]) {
    query.invalidate();
    query.fetchIfNeeded();
  }
}

/** Removes a trip from the cached lists, so that it disappears from the page before the lists are fetched again. */
export function forgetTrip(id: string): void {
  customerTrips.updateData(({ upcoming, completed }) => ({
    upcoming: upcoming.filter((trip) => trip.id !== id),
    completed,
  }));
  if (topTrip.getData()?.id === id) topTrip.forget();
  refreshTrips();
}
