import { API_URLS } from '../../../core/requests/API_URLS';
import { createQuery } from '../../../core/requests/createQuery';
import { countriesIn } from '../currencies/countries';
import { VynTripsApiService } from '../VynTripsApiService';

/** Countries for which the backend can estimate the cost of a trip. */
export const tripLocations = createQuery({
  request: () =>
    new VynTripsApiService(API_URLS.tripLocations, {
      queryParams: { budgetSuggestionsEnabled: true, LocationType: 'COUNTRY' },
      validator: countriesIn,
    }).sendRequest(),
});
