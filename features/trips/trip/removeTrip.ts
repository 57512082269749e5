import { showErrorToast } from '../../../core/errors/showErrorToast';
import { API_URLS } from '../../../core/requests/API_URLS';
import { sendNewest } from '../../../core/requests/sendOnce';
import { VynTripsApiService } from '../VynTripsApiService';

interface Removal {
  id: string;
  /** Fetches the list that contains the trip until it is removed. */
  askList: () => Promise<readonly { id: string }[]>;
  /** Called when the trip is removed. The customer may have left the page by then. */
  onGone: () => void;
  /** Error message if the backend refuses the removal. */
  failure: string;
  /** Messages for the customer if the result of the removal only becomes known later. */
  texts: { made: string; notMade: string };
}

/**
 * Removes a trip or a wish and returns true if it is gone. If the response is unclear, the entry counts as removed when
 * it is missing in the list.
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
