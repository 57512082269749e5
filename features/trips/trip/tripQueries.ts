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

/** The trip that matters most now; null for somebody who has none. */
export const topTrip = ask(
  { statuses: ['UPCOMING', 'LIVE', 'COMPLETED'], limit: 1 },
  // One alone may come without a list around it.
  (answer): Trip | null => readList(arrayAt('', answer) ?? [answer], tripOf)[0] ?? null,
);

/** All that are still to come, and all that are over. */
export const customerTrips = ask({ statuses: ['UPCOMING', 'COMPLETED'] }, (answer) => {
  const trips = tripsIn(answer);
  const having = (status: string) => trips.filter((trip) => trip.status === status);
  return { upcoming: having('UPCOMING'), completed: having('COMPLETED') };
});

/** All that aren't over, as the backend says now. */
export const askOpenTrips = (): Promise<Trip[]> => request({ statuses: ['UPCOMING', 'LIVE'] }, tripsIn);

/** For who sees them, and after one was made or taken back. */
export function refreshTrips(): void {
  for (const query of [topTrip, customerTrips]) {
    query.invalidate();
    query.fetchIfNeeded();
  }
}

/** The trip was taken back: nobody sees it any more, not even while the backend is asked what there is now. */
export function forgetTrip(id: string): void {
  customerTrips.updateData(({ upcoming, completed }) => ({
    upcoming: upcoming.filter((trip) => trip.id !== id),
    completed,
  }));
  if (topTrip.getData()?.id === id) topTrip.forget();
  refreshTrips();
}
