import { needed } from '../../../core/errors/basicValidators';
import { oncePer } from '../../../core/helpers/oncePer';
import { API_URLS } from '../../../core/requests/API_URLS';
import { createReading } from '../../../core/requests/createReading';
import { tripOf } from '../trip/Trip';
import { VynTripsApiService } from '../VynTripsApiService';

/** One trip, with its budget. */
export const tripById = oncePer((id: string) =>
  createReading({
    request: () =>
      new VynTripsApiService(`${API_URLS.getTripsData}/${encodeURIComponent(id)}`, {
        validator: (answer) => needed(tripOf(answer), 'trip'),
      }).sendRequest(),
  }),
);
