/*
 * Deletes an address in the backend and, once `wasMade` returns true, removes it from the loaded
 * list without another request. A refusal by the backend is thrown.
 */
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { sendNewest } from '../../../core/requests/sendOnce';
import { addresses, type StoreAddress, wasMade } from '../goods/addresses';

export async function deleteAddress(id: number): Promise<void> {
  const others = (list: StoreAddress[]) => list.filter((each) => each.id !== id);
  const sent = await sendNewest<unknown>({
    id: `address ${id}`,
    send: () => new APIService(`${API_URLS.deleteAddress}/${id}/delete`, { method: 'DELETE' }).sendRequest(),
    // An address that is still listed gives undefined, not false, just as `find` does in the other
    // address requests.
    find: async () => (await addresses.refetch()).every((each) => each.id !== id) || undefined,
  });
  if (wasMade(sent)) addresses.updateData(others);
}
