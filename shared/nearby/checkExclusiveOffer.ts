import { recordValidator } from '../../core/errors/basicValidators';
import { booleanAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { AroundYouApiService } from './AroundYouApiService';

/**
 * Fetches whether this customer can activate a store's exclusive offer. Returns null if the response reports an error.
 */
export const checkExclusiveOffer = (storeUid: string, enterpriseId = '') =>
  new AroundYouApiService(API_URLS.checkStoreExclusiveOffers, {
    queryParams: { storeUid, enterpriseId },
    validator: (answer) => (booleanAt('error', answer) ? null : recordValidator(answer)),
  }).sendRequest();
