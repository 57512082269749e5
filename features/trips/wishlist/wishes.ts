import { idAt, listAt, textAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { createReading } from '../../../core/requests/createReading';
import { makeChange } from '../../../core/requests/makeChange';
import { type Destination, destinationOf } from '../destinations/Destination';
import { readList } from '../readList';
import { HOME_ID, VynTripsApiService } from '../VynTripsApiService';

/** A place for later. */
export interface Wish extends Destination {
  id: string;
  status?: string;
}

function wishOf(record: unknown): Wish | undefined {
  const [id, destination] = [idAt('id', record), destinationOf(record)];
  return id && destination ? { id, status: textAt('status', record), ...destination } : undefined;
}

/** The places that the customer has kept. */
export const wishes = createReading({
  request: () =>
    new VynTripsApiService(API_URLS.getTripsData, {
      queryParams: { statuses: 'WISHLIST' },
      validator: (answer) => readList(listAt('', answer), wishOf),
    }).sendRequest(),
});

export interface NewWish {
  destinationLocationId: string | number;
  passengerCount: number;
  dayCount: number;
}

/** Keeps a place for later; answers whether it is kept. After a lost answer the list tells. */
export async function saveWish(wish: NewWish): Promise<boolean> {
  const outcome = await makeChange(
    () =>
      new VynTripsApiService(`${API_URLS.createNewTrip}/wishlist`, {
        method: 'POST',
        body: { sourceLocationId: String(HOME_ID), ...wish },
      }).sendRequest(),
    () => wishes.readAgain(),
  );
  wishes.markOld();
  if (outcome.is !== 'unknown') return outcome.is === 'made';
  return Boolean(
    outcome.holds?.some(
      ({ destination, passengerCount, dayCount }) =>
        destination.id === wish.destinationLocationId &&
        passengerCount === wish.passengerCount &&
        dayCount === wish.dayCount,
    ),
  );
}
