import { needed } from '../../../core/errors/basicValidators';
import { textAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';

/** With it the bank's own page knows the applicant. */
export const readVendorToken = (): Promise<string> =>
  new APIService(API_URLS.fetchVendersUrl, {
    validator: (answer) => needed(textAt('token', answer), 'token'),
  }).sendRequest();
