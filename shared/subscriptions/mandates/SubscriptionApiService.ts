/*
 * Fixes the service of a retrying request; the URL and the other options go to the base class as
 * given.
 */
import { services } from '../../../core/errors/QuorvelError';
import { RetryAbleApiService, type RetryOptions } from '../../../core/requests/RetryAbleApiService';

/** Request to the backend's service for card mandates. */
export class SubscriptionApiService<Valid = unknown, Result = Valid> extends RetryAbleApiService<
  Valid,
  Result
> {
  constructor(url: string, options: RetryOptions<Valid, Result> = {}) {
    // Set after the spread, so the options can't replace it.
    super(url, { ...options, service: services.Subscriptions });
  }
}
