import { createQuorvelError } from '../../core/errors/errorFactory';
import { errorNames, services } from '../../core/errors/QuorvelError';
import { checkForKey, objectAt } from '../../core/helpers/lookups';
import { APIService, type RequestOptions } from '../../core/requests/APIService';

export class FdApiService<Valid = unknown, Result = Valid> extends APIService<Valid, Result> {
  constructor(url: string, options: RequestOptions<Valid, Result> = {}) {
    super(url, { ...options, service: services.FdService });
  }

  // No page uses the method below yet.

  /** Checks that the response contains the bank account from which the customer pays for the FD. */
  static accountDetailsValidator(this: void, answer: unknown): Record<string, unknown> {
    const details = objectAt('', answer);
    if (details && checkForKey('accountNumber', details)[0]) return details;
    throw createQuorvelError('accountNumber not found', services.FdService, errorNames.ValidatorFailed);
  }
}
