import { needed } from '../../../core/errors/basicValidators';
import { idAt, recordAt, recordsAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { createReading } from '../../../core/requests/createReading';
import { topOfferOf } from '../../../shared/rewards/offers/offerReadings';
import { VynTripsApiService } from '../VynTripsApiService';

/** What the company picks for whoever travels. */
export const topOffers = createReading({
  request: () =>
    new VynTripsApiService(API_URLS.topCustomerOffers, {
      validator: (answer) =>
        needed(recordsAt('offersData', answer), 'offersData').flatMap((entry) => {
          const data = recordAt('data', entry);
          const offerId = idAt('offerId', data);
          return data && offerId ? { offerId, ...topOfferOf(data) } : [];
        }),
    }).sendRequest(),
});
