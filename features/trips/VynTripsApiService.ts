import { services } from '../../core/errors/QuorvelError';
import { APIService, type RequestOptions } from '../../core/requests/APIService';

/** Sends a request to the travel planner's own backend service. */
export class VynTripsApiService<Valid = unknown, Result = Valid> extends APIService<Valid, Result> {
  constructor(url: string, options: RequestOptions<Valid, Result> = {}) {
    super(url, { ...options, service: services.VynTrips });
  }
}

/** Backend's location id for India, where all trips start. */
export const HOME_ID = 96;
