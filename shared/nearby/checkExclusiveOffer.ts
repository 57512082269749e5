import { recordValidator } from '../../core/errors/basicValidators';
import { booleanAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { AroundYouApiService } from './AroundYouApiService';

/** How the exclusive offer of a shop stands for this customer; null where there is none for them. */
export const checkExclusiveOffer = (storeUid: string, enterpriseId = '') =>
  new AroundYouApiService(API_URLS.checkStoreExclusiveOffers, {
    queryParams: { storeUid, enterpriseId },
    validator: (answer) => (booleanAt('error', answer) ? null : recordValidator(answer)),
  }).sendRequest();
