/*
 * Defines the query for trending gift cards, whose validator takes the items from the field
 * `trendingVoucherResponseList` of the answer by means of `itemsOf`.
 */
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { itemsOf } from '../products/itemsOf';

export const trendingGiftCards = createQuery({
  request: () =>
    new APIService(API_URLS.storeTrendingVouchers, {
      queryParams: { service: 'STORE' },
      validator: (answer) => itemsOf(answer, 'trendingVoucherResponseList'),
    }).sendRequest(),
});
