import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import type { TypedAddress } from '../../../shared/application/address/useAddressForm';

/**
 * Sends the applicant's address to the bank and returns the HTTP status. `autofill` is true if the applicant has chosen
 * the address from lists. Only an address from lists replaces the address that the bank already has.
 */
export async function reportAddress(address: TypedAddress, autofill: boolean): Promise<number> {
  const addressDetails = { ...address, ...(autofill && { overide: true }), autofill };
  return (await apiFetchInstance(API_URLS.reportAddress, 'POST', { addressDetails })).status;
}
