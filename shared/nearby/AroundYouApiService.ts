import { services } from '../../core/errors/QuorvelError';
import { APIService, type RequestOptions } from '../../core/requests/APIService';

/** The requests about shops around the customer. */
export class AroundYouApiService<Valid = unknown, Result = Valid> extends APIService<Valid, Result> {
  constructor(url: string, options: RequestOptions<Valid, Result> = {}) {
    super(url, { ...options, service: services.AroundYouService });
  }
}

/** The kinds of offers that the app can show: those that everybody has, and those that are activated in the shop. */
export const offerTypes = [
  'STORE_STATIC_OFFER',
  'STORE_EXCLUSIVE_OFFER',
  'STORE_EXCLUSIVE_OFFER_ALL_POS',
] as const;
