import { services } from '../../core/errors/QuorvelError';
import { APIService, type RequestOptions } from '../../core/requests/APIService';

export class AroundYouApiService<Valid = unknown, Result = Valid> extends APIService<Valid, Result> {
  constructor(url: string, options: RequestOptions<Valid, Result> = {}) {
    super(url, { ...options, service: services.AroundYouService });
  }
}

/**
 * Types of store offers that the app can show. Every customer gets a static offer automatically. An exclusive offer
 * must be activated in the store.
 */
export const offerTypes = [
  'STORE_STATIC_OFFER',
  'STORE_EXCLUSIVE_OFFER',
  'STORE_EXCLUSIVE_OFFER_ALL_POS',
] as const;
