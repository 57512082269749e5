import { arrayAt, idAt, stringAt } from '../../../core/helpers/lookups';
import { showToast } from '../../../core/logging/showToast';
import { API_URLS } from '../../../core/requests/API_URLS';
import { createQuery } from '../../../core/requests/createQuery';
import { isRefusal } from '../../../core/requests/isRefusal';
import { sendOnce } from '../../../core/requests/sendOnce';
import { type Destination, destinationOf } from '../destinations/Destination';
import { readList } from '../readList';
import { HOME_ID, VynTripsApiService } from '../VynTripsApiService';

export interface Wish extends Destination {
  id: string;
  status?: string;
}

function wishOf(record: unknown): Wish | undefined {
  const [id, destination] = [idAt('id', record), destinationOf(record)];
  return id && destination ? { id, status: stringAt('status', record), ...destination } : undefined;
}

export const wishes = createQuery({
  request: () =>
    new VynTripsApiService(API_URLS.getTripsData, {
      queryParams: { statuses: 'WISHLIST' },
      validator: (answer) => readList(arrayAt('', answer), wishOf),
    }).sendRequest(),
});

export interface NewWish {
  destinationLocationId: string | number;
  passengerCount: number;
  dayCount: number;
}

/**
 * Saves a destination to the customer's wishlist exactly once. Returns true if it was saved. If the response is lost,
 * the wishlist shows whether the destination was saved.
 */
export async function saveWish(wish: NewWish, placeName: string): Promise<boolean> {
  const isIn = (list: readonly Wish[]) =>
    list.some(
      ({ destination, passengerCount, dayCount }) =>
        destination.id === wish.destinationLocationId &&
        passengerCount === wish.passengerCount &&
        dayCount === wish.dayCount,
    );
  // No request is needed if the destination is already in the wishlist, for example because the customer has opened the
  // destination from there.
  if (isIn(await wishes.ensureData().catch(() => []))) return true;

  const notMade = `We couldn’t add ${placeName} to your wishlist`;
  const body = { sourceLocationId: String(HOME_ID), ...wish };
  const address = `${API_URLS.createNewTrip}/wishlist`;
  const sent = await sendOnce({
    id: `wish ${JSON.stringify(wish)}`,
    send: () =>
      new VynTripsApiService(address, { method: 'POST', body, validator: () => true }).sendRequest(),
    find: async () => isIn(await wishes.refetch()) || undefined,
    onEnd: wishes.invalidate,
    texts: { made: `${placeName} added to your wishlist`, notMade },
  });
  // After a server error, the customer has read that the app is still checking, so a toast says how it ended.
  if (sent.is === 'refused' && !isRefusal(sent.error)) showToast(notMade);
  return sent.is === 'made';
}
