import { API_URLS } from '../../../core/requests/API_URLS';
import { createReading } from '../../../core/requests/createReading';
import { countriesIn } from '../currencies/countries';
import { VynTripsApiService } from '../VynTripsApiService';

/** Where the company knows what a trip costs. */
export const tripLocations = createReading({
  request: () =>
    new VynTripsApiService(API_URLS.tripLocations, {
      queryParams: { budgetSuggestionsEnabled: true, LocationType: 'COUNTRY' },
      validator: countriesIn,
    }).sendRequest(),
});
