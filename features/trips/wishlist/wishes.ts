import { idAt, listAt, textAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { createReading } from '../../../core/requests/createReading';
import { makeChange } from '../../../core/requests/makeChange';
import { toast } from '../../../platform/toast';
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

export const WISH_FAILED = 'Something went wrong. Please try again later!';
const UNKNOWN = 'We don’t know yet whether this place was kept. Please look at your wishlist.';

/** Keeps a place for later, once; answers whether it is kept. After a lost answer the list tells. */
export async function saveWish(wish: NewWish): Promise<boolean> {
  const isIn = (list: readonly Wish[]) =>
    list.some(
      ({ destination, passengerCount, dayCount }) =>
        destination.id === wish.destinationLocationId &&
        passengerCount === wish.passengerCount &&
        dayCount === wish.dayCount,
    );
  // Whoever comes from the list has it there already.
  if (isIn(await wishes.get().catch(() => []))) return true;

  const outcome = await makeChange(
    () =>
      new VynTripsApiService(`${API_URLS.createNewTrip}/wishlist`, {
        method: 'POST',
        body: { sourceLocationId: String(HOME_ID), ...wish },
      }).sendRequest(),
    wishes.readAgain,
  );
  wishes.markOld();
  if (outcome.is !== 'unknown') return outcome.is === 'made';
  const isKept = outcome.holds !== undefined && isIn(outcome.holds);
  if (!isKept) toast.show(outcome.holds ? WISH_FAILED : UNKNOWN, 'long');
  return isKept;
}
