import { showErrorToast } from '../../../core/errors/showErrorToast';
import { API_URLS } from '../../../core/requests/API_URLS';
import { sendNewest } from '../../../core/requests/sendOnce';
import { VynTripsApiService } from '../VynTripsApiService';

interface Removal {
  id: string;
  /**
   * Fetches the list that the trip is in. If the response to the removal is lost, this list shows whether the trip was
   * removed.
   */
  askList: () => Promise<readonly { id: string }[]>;
  /** Called when the trip is removed, even if the customer has already left the page. */
  onGone: () => void;
  /** Error message if the backend refuses to remove the trip. */
  failure: string;
  /** Messages for the customer if the app only finds out later whether the trip was removed. */
  texts: { made: string; notMade: string };
}

/**
 * Removes a trip, or a destination from the wishlist. Returns true if it was removed. If the response is lost,
 * `askList` is called to find out.
 */
export async function removeTrip({ id, askList, onGone, failure, texts }: Removal): Promise<boolean> {
  const address = `${API_URLS.getTripsData}/${encodeURIComponent(id)}`;
  const sent = await sendNewest({
    id: `removal ${id}`,
    send: () => new VynTripsApiService(address, { method: 'DELETE', validator: () => true }).sendRequest(),
    find: async () => (await askList()).every((each) => each.id !== id) || undefined,
    onEnd: (isGone) => isGone && onGone(),
    texts,
  });
  if (sent.is === 'refused') showErrorToast(sent.error, {}, failure, 'long');
  return sent.is === 'made';
}
