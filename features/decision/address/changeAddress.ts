import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import type { TypedAddress } from '../../../shared/application/address/useAddressForm';

/** Sets the delivery address of the card: the address that the bank has, or a new one. */
export const changeAddress = (
  body: { addressConfirmed: true } | { addressDetails: TypedAddress },
): Promise<unknown> =>
  new APIService(API_URLS.changeAddress, { method: 'POST', body, successResp: [201] }).sendRequest();
