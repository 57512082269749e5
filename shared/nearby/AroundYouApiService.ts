import { services } from '../../core/errors/QuorvelError';
import { APIService, type RequestOptions } from '../../core/requests/APIService';

/** Request to the backend's service for stores nearby. */
export class AroundYouApiService<Valid = unknown, Result = Valid> extends APIService<Valid, Result> {
  constructor(url: string, options: RequestOptions<Valid, Result> = {}) {
    super(url, { ...options, service: services.AroundYouService });
  }
}

/**
 * Types of offers that the app can show. Static offers are for every customer, and exclusive offers are activated in
 * the store.
 */
export const offerTypes = [
  'STORE_STATIC_OFFER',
  'STORE_EXCLUSIVE_OFFER',
  'STORE_EXCLUSIVE_OFFER_ALL_POS',
] as const;
