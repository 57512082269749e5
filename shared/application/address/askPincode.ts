import { stringAt, stringsAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { UrlHelper } from '../../../core/requests/UrlHelper';

/**
 * Fetches the city and the localities of a postal code. `localities` is empty if the backend doesn't know the postal
 * code.
 */
export async function askPincode(pincode: string): Promise<{ city?: string; localities: string[] }> {
  const address = new UrlHelper(API_URLS.autofillLocality, { queryParams: { pincode } }).createUrl();
  const { status, data } = await apiFetchInstance(address, 'GET');
  if (status !== 200) return { localities: [] };
  return { city: stringAt('city', data), localities: stringsAt('localities', data) ?? [] };
}
