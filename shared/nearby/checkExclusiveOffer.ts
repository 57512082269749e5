import { recordValidator } from '../../core/errors/basicValidators';
import { booleanAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { AroundYouApiService } from './AroundYouApiService';

/** Fetches the state of a store's exclusive offer for this customer. Null if there is no offer. */
export const checkExclusiveOffer = (storeUid: string, enterpriseId = '') =>
  new AroundYouApiService(API_URLS.checkStoreExclusiveOffers, {
    queryParams: { storeUid, enterpriseId },
    validator: (answer) => (booleanAt('error', answer) ? null : recordValidator(answer)),
  }).sendRequest();
