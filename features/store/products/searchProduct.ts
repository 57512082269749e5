import { listValidator } from '../../../core/errors/basicValidators';
import { services } from '../../../core/errors/QuorvelError';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';

/** What the store has under a text: gift cards, or goods by their `type`. An empty list: nothing. */
export const searchProduct = (searchKey: string, type?: 'Physical Goods') =>
  new APIService(API_URLS.searchProduct, {
    method: APIService.requestMethods.POST,
    body: { searchKey, type },
    validator: listValidator,
    service: services.VynStoreSearch,
  }).sendRequest();
