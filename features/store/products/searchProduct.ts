import { listValidator } from '../../../core/errors/basicValidators';
import { services } from '../../../core/errors/QuorvelError';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';

/**
 * Searches the store: for gift cards, or for products if `type` is "Physical Goods". An empty list means that nothing
 * was found.
 */
export const searchProduct = (searchKey: string, type?: 'Physical Goods') =>
  new APIService(API_URLS.searchProduct, {
    method: APIService.requestMethods.POST,
    body: { searchKey, type },
    validator: listValidator,
    service: services.VynStoreSearch,
  }).sendRequest();
