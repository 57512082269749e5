import { services } from '../../core/errors/QuorvelError';
import { APIService, type RequestOptions } from '../../core/requests/APIService';

/** Sends a request to the travel planner's backend service. */
export class VynTripsApiService<Valid = unknown, Result = Valid> extends APIService<Valid, Result> {
  constructor(url: string, options: RequestOptions<Valid, Result> = {}) {
    super(url, { ...options, service: services.VynTrips });
  }
}

/** Location id of India, where all trips start. */
export const HOME_ID = 96;
