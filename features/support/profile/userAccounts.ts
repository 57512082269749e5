import { recordValidator } from '../../../core/errors/basicValidators';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';

/** The bank accounts that the customer has proved to own; who shows one looks at its fields. */
export const userAccounts = createQuery({
  request: () => new APIService(API_URLS.getUserAccounts, { validator: recordValidator }).sendRequest(),
});
