import { recordValidator } from '../../core/errors/basicValidators';
import { numberAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createQuery } from '../../core/requests/createQuery';

/** The customer's running EMIs in two figures; null for one that the backend doesn't name. */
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
