import { stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';

/** The backend's text about refunds of a credit balance. Empty if there is none. */
export const refundTerms = createQuery({
  request: () =>
    new APIService(API_URLS.bankFeatures, {
      validator: (answer) => stringAt('[0].desc', answer) ?? '',
    }).sendRequest(),
});
