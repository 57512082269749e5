import { recordValidator } from '../../../core/errors/basicValidators';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';

/** Verified bank accounts of the customer, as untyped data. */
export const userAccounts = createQuery({
  request: () => new APIService(API_URLS.getUserAccounts, { validator: recordValidator }).sendRequest(),
});
