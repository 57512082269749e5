import { required } from '../../../core/errors/basicValidators';
import { stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';

/** Fetches the token that logs the applicant in on the bank's website. */
export const readVendorToken = (): Promise<string> =>
  new APIService(API_URLS.fetchVendersUrl, {
    validator: (answer) => required(stringAt('token', answer), 'token'),
  }).sendRequest();
