import { showErrorToast } from '../../../core/errors/showErrorToast';
import { API_URLS } from '../../../core/requests/API_URLS';
import { sendNewest } from '../../../core/requests/sendOnce';
import { VynTripsApiService } from '../VynTripsApiService';

interface Removal {
  id: string;
  /** Where it stands until it is gone. */
  askList: () => Promise<readonly { id: string }[]>;
  /** The trip is gone, perhaps long after its page. */
  onGone: () => void;
  /** What the customer reads of a refusal. */
  failure: string;
  /** What they read who were told that nobody knows yet. */
  texts: { made: string; notMade: string };
}

/**
 * Takes a trip or a wish back; returns whether it is gone. Without a clear answer the list that it stood in tells: what
 * is missing there was taken back, by this press or an earlier one.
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
