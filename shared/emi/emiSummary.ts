import { recordValidator } from '../../core/errors/basicValidators';
import { numberAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createQuery } from '../../core/requests/createQuery';

/** Number and total amount of the customer's ongoing EMIs. A value is null if the backend doesn't send it. */
export const emiSummary = createQuery({
  request: () =>
    new APIService(API_URLS.getCardholderInstallmentSummary, {
      validator: recordValidator,
      formatter: (answer) => ({
        activeEmi: numberAt('activeEmi', answer) ?? null,
        totalEmiAmount: numberAt('totalEmiAmount', answer) ?? null,
      }),
    }).sendRequest(),
});
