import { services } from '../../core/errors/QuorvelError';
import { APIService, type RequestOptions } from '../../core/requests/APIService';

/** The requests of the travel planner. */
export class VynTripsApiService<Valid = unknown, Result = Valid> extends APIService<Valid, Result> {
  constructor(url: string, options: RequestOptions<Valid, Result> = {}) {
    super(url, { ...options, service: services.VynTrips });
  }
}

/** India, from where everybody sets out. */
export const HOME_ID = 96;
