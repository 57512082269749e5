import { recordValidator } from '../../core/errors/basicValidators';
import { numberAt, recordAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createReading } from '../../core/requests/createReading';
import { billReadings } from '../cardBill/billReadings';

/** What the bank offers to a customer who is late with a bill, by its kind. */
export const repaymentOffers = createReading({
  request: () =>
    new APIService(API_URLS.repaymentOffer, {
      pathParams: '/',
      queryParams: { fetchBillStatus: true },
      validator: (answer) => ({
        offers: recordAt('offers', recordValidator(answer)) ?? {},
        offersCount: numberAt('offersCount', answer) ?? 0,
        billDetails: recordAt('billDetails', answer) ?? null,
      }),
    }).sendRequest(),
});
billReadings.push(repaymentOffers);
