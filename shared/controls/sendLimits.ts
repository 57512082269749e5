/*
 * Puts changed limits on the backend under the token's path; without a token or changes, the
 * promise rejects with a missing-values error before any request is made.
 */
import { recordValidator } from '../../core/errors/basicValidators';
import { createQuorvelError } from '../../core/errors/errorFactory';
import { errorNames, services } from '../../core/errors/QuorvelError';
import { API_URLS } from '../../core/requests/API_URLS';
import type { LimitChanges } from '../card/details/cardChanges';
import { ControlsApiService } from './ControlsApiService';

/** Sends changed limits. `token` is from the response that contained the current limits. */
export async function sendLimits(
  token: string | undefined,
  changes: LimitChanges,
  hasOwn401 = false,
): Promise<unknown> {
  // Only builds the error. The checks below throw it, which rejects the promise of this async
  // function.
  const unsent = (message: string) =>
    createQuorvelError(message, services.CardDetails, errorNames.MissingValues);
  if (!token) throw unsent('Token not found');
  // Looks at top-level keys only: `{}` is refused, but `{ transactionLimits: {} }` would pass.
  if (Object.keys(changes).length === 0) throw unsent('There are no changed limits to save');
  return new ControlsApiService(API_URLS.velocityPutListV2, {
    method: 'PUT',
    pathParams: `/${token}`,
    body: changes,
    validator: recordValidator,
    hasOwn401,
  }).sendRequest();
}
