/*
 * Asks the backend whether an item can be provided at a postal code.
 */
import { required } from '../../../core/errors/basicValidators';
import { booleanAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';

export const checkIfServiceable = (itemNumber: string, pinCode: string): Promise<boolean> =>
  new APIService(API_URLS.storeIsServiceable, {
    queryParams: { itemNumber, pinCode },
    // An answer without the flag is an error, not false, so callers can tell a failure from a
    // refusal.
    validator: (answer) => required(booleanAt('success', answer), 'success'),
  }).sendRequest();
