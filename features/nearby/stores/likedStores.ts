import { API_URLS } from '../../../core/requests/API_URLS';
import { createReading } from '../../../core/requests/createReading';
import { AroundYouApiService } from '../../../shared/nearby/AroundYouApiService';
import { physicalStoresIn } from '../../../shared/nearby/Shop';

export const likedStores = createReading({
  request: () =>
    new AroundYouApiService(API_URLS.fetchLikedStore, {
      hasOwn401: true,
      validator: physicalStoresIn,
    }).sendRequest(),
});
