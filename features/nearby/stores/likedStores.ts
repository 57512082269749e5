/*
 * Query for the customer's liked stores, shared by its users.
 */
import { API_URLS } from '../../../core/requests/API_URLS';
import { createQuery } from '../../../core/requests/createQuery';
import { AroundYouApiService } from '../../../shared/nearby/AroundYouApiService';
import { physicalStoresIn } from '../../../shared/nearby/Shop';

export const likedStores = createQuery({
  request: () =>
    new AroundYouApiService(API_URLS.fetchLikedStore, {
      hasOwn401: true,
      // `storeLiked` comes after the spread, so it also overrides a false value in the response.
      validator: (answer) => physicalStoresIn(answer).map((store) => ({ ...store, storeLiked: true })),
    }).sendRequest(),
});
