import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';

/** Tells the backend whether the customer has redeemed a gift card. */
export const redeemProduct = (query: {
  subOrderId: string;
  service: string;
  flag: boolean;
}): Promise<unknown> =>
  new APIService(API_URLS.redeemProduct, {
    method: APIService.requestMethods.POST,
    queryParams: query,
  }).sendRequest();
