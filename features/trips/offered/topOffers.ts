/*
 * Requests the customer's top offers and turns the answer into a flat list in which each offer
 * carries its `offerId`. The validator runs as part of the request, so components read only
 * converted offers.
 */
import { required } from '../../../core/errors/basicValidators';
import { idAt, objectAt, objectsAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { createQuery } from '../../../core/requests/createQuery';
import { topOfferOf } from '../../../shared/rewards/offers/offerQueries';
import { VynTripsApiService } from '../VynTripsApiService';

/** Offers for travellers that the backend has selected for this customer. */
export const topOffers = createQuery({
  request: () =>
    new VynTripsApiService(API_URLS.topCustomerOffers, {
      // A missing `offersData` is an error, but an entry without `data` or an id is merely
      // dropped, since `flatMap` removes empty arrays.
      validator: (answer) =>
        required(objectsAt('offersData', answer), 'offersData').flatMap((entry) => {
          const data = objectAt('data', entry);
          const offerId = idAt('offerId', data);
          return data && offerId ? { offerId, ...topOfferOf(data) } : [];
        }),
    }).sendRequest(),
});
