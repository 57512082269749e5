import { recordValidator } from '../../../core/errors/basicValidators';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';

/** Where a pin code lies; null where nobody knows, and people type it. */
export const fetchCityAndState = (pincode: string) =>
  new APIService(API_URLS.autofillLocality, { queryParams: { pincode }, validator: recordValidator })
    .sendRequest()
    .catch(() => null);
