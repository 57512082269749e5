import { needed } from '../../core/errors/basicValidators';
import { flagAt, numberAt, recordAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createReading } from '../../core/requests/createReading';
import { RepaymentOfferState } from './RepaymentOfferState';

/** What the bank offers to whoever is late with a bill, by its kind. */
export const repaymentOffers = createReading({
  request: () =>
    new APIService(API_URLS.repaymentOffer, {
      pathParams: '/',
      queryParams: { fetchBillStatus: true },
      validator: (answer) => ({
        offers: recordAt('offers', needed(recordAt('', answer), 'record')) ?? null,
        offersCount: numberAt('offersCount', answer) ?? 0,
        billDetails: recordAt('billDetails', answer) ?? null,
      }),
    }).sendRequest(),
  keep({ offers, offersCount, billDetails }) {
    Object.assign(RepaymentOfferState, {
      offers,
      billDetails,
      conversionAllowed: flagAt('EMI.planDetails[0].conversionAllowed', offers),
      offerCount: offersCount,
      offerShown: offersCount > 1 ? 'moreThanOneOffer' : 'oneOffer',
    });
  },
});
