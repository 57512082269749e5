import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { itemsOf } from '../../../shared/store/products/itemsOf';

/** What a service of the store sells under certain tags: "Trending". */
export const getItemsByTags = (tagNames: readonly string[], service: string, { page = 0, size = 100 } = {}) =>
  new APIService(API_URLS.storeGetItemsByTags, {
    method: APIService.requestMethods.POST,
    queryParams: { service, page, size },
    body: { tagNames },
    validator: (answer) => itemsOf(answer),
  }).sendRequest();
