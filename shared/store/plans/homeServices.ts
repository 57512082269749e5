/*
 * Defines the query for home-service plans. It requests page 0 with a size of five, and `itemsOf`
 * turns the response into items or rejects one without a list.
 */
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { Product } from '../Product';
import { itemsOf } from '../products/itemsOf';

export const homeServices = createQuery({
  request: () =>
    new APIService(API_URLS.storeVouchersByCategory, {
      queryParams: { service: 'FACILITIES', page: 0, size: 5, code: Product.productTypes.HOMESERVICE },
      validator: (answer) => itemsOf(answer),
    }).sendRequest(),
});
