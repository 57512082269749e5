import { listValidator } from '../../../core/errors/basicValidators';
import { services } from '../../../core/errors/QuorvelError';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';

/**
 * Searches gift cards, or the products that are delivered by courier if `type` is "Physical Goods". Returns an empty
 * list if nothing was found.
 */
export const searchProduct = (searchKey: string, type?: 'Physical Goods') =>
  new APIService(API_URLS.searchProduct, {
    method: APIService.requestMethods.POST,
    body: { searchKey, type },
    validator: listValidator,
    service: services.VynStoreSearch,
  }).sendRequest();
