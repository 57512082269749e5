import { recordValidator } from '../../core/errors/basicValidators';
import { numberAt, objectAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createQuery } from '../../core/requests/createQuery';
import { billQueries } from '../cardBill/billQueries';

/** Offers that help a customer to pay an overdue bill. The keys of `offers` are the kinds of offers. */
export const repaymentOffers = createQuery({
  request: () =>
    new APIService(API_URLS.repaymentOffer, {
      pathParams: '/',
      queryParams: { fetchBillStatus: true },
      validator: (answer) => ({
        offers: objectAt('offers', recordValidator(answer)) ?? {},
        offersCount: numberAt('offersCount', answer) ?? 0,
        billDetails: objectAt('billDetails', answer) ?? null,
      }),
    }).sendRequest(),
});
billQueries.push(repaymentOffers);
