import { recordValidator } from '../../../core/errors/basicValidators';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';

/** The bank accounts that the customer has proved to own; who shows one looks at its fields. */
export const userAccounts = createReading({
  request: () => new APIService(API_URLS.getUserAccounts, { validator: recordValidator }).sendRequest(),
});
