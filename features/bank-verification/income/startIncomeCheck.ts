/*
 * Asks the bank's API for the service page and transaction ID of a new income check, and turns any
 * failure into a message and an undefined result.
 */
import { required } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf, showErrorToast } from '../../../core/errors/showErrorToast';
import { idAt, stringAt } from '../../../core/helpers/lookups';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import type { IncomeCheck } from './endOfCheck';

/** Starts an income check at the external service. If that fails, shows a message and returns undefined. */
export async function startIncomeCheck(mode: 'NETBANKING' | 'STATEMENT'): Promise<IncomeCheck | undefined> {
  try {
    // The `await` matters: without it, a rejected request would pass by the `catch` below.
    return await new APIService(API_URLS.startIncomeVerificationRequest, {
      pathParams: mode,
      // Both values are needed later: the URL to open the page, the ID to recognise its result.
      validator: (answer) => ({
        url: required(stringAt('url', answer), 'url'),
        txnId: required(idAt('txnId', answer), 'txnId'),
      }),
    }).sendRequest();
  } catch (error) {
    // Every failure is shown to the customer, but an expired session and status 400 are not logged
    // as errors.
    showErrorToast(error, { 400: 'Something went wrong' }, 'Service Unavailable', 'long');
    if (!isSessionExpired(error) && httpStatusOf(error) !== 400)
      sendErrorToFirebase(`Error in fetchPerfiosUrl in Perfios${error}`);
    return undefined;
  }
}
