import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import type { TypedAddress } from '../../../shared/application/address/useAddressForm';

/** Has the bank check where the applicant lives. An address that was put together from lists overrides its own. */
export async function reportAddress(address: TypedAddress, autofill: boolean): Promise<number> {
  const addressDetails = { ...address, ...(autofill && { overide: true }), autofill };
  return (await apiFetchInstance(API_URLS.reportAddress, 'POST', { addressDetails })).status;
}
