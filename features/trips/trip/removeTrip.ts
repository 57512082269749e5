import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { API_URLS } from '../../../core/requests/API_URLS';
import { makeChange } from '../../../core/requests/makeChange';
import { toast } from '../../../platform/toast';
import { VynTripsApiService } from '../VynTripsApiService';

/**
 * Takes a trip or a wish back; answers whether it is gone. Without a clear answer the list that it stood in tells:
 * what is missing there was taken back, by this press or an earlier one. Else `failure` is said.
 */
export async function removeTrip(
  id: string,
  askList: () => Promise<readonly { id: string }[]>,
  failure: string,
): Promise<boolean> {
  const address = `${API_URLS.getTripsData}/${encodeURIComponent(id)}`;
  const outcome = await makeChange(
    () => new VynTripsApiService(address, { method: 'DELETE' }).sendRequest(),
    askList,
  );
  if (outcome.is === 'made') return true;
  if (outcome.is === 'refused' && isSessionExpired(outcome.error)) return false;
  const list = outcome.is === 'unknown' ? outcome.holds : await askList().catch(() => undefined);
  const isGone = list?.every((each) => each.id !== id) ?? false;
  if (!isGone) toast.show(failure, 'long');
  return isGone;
}
