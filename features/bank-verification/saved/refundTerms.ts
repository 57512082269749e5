import { textAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';

/** What the company says of paying a credit balance back; empty where it says nothing. */
export const refundTerms = createReading({
  request: () =>
    new APIService(API_URLS.bankFeatures, {
      validator: (answer) => textAt('[0].desc', answer) ?? '',
    }).sendRequest(),
});
