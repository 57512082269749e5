/*
 * Asks the backend about a credit limit increase and copies the answer into the shared
 * `CreditLimitIncreaseState`.
 */
import { checkForKey, listAt, numberAt, textAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { CreditLimitIncreaseState } from './CreditLimitIncreaseState';

/** Asks what a larger deposit would do for the credit limit; an empty answer changes nothing. */
export async function readCreditLimitIncrease(): Promise<void> {
  const answer = await new APIService(API_URLS.creditLimitIncEligibility).sendRequest();
  if (!checkForKey('eligible', answer)[0]) return;
  const offerConditions = listAt('offerConditions', answer) ?? [];
  // A missing multiplier or token overwrites the earlier value with null. The conditions behave
  // differently: an empty or missing list is left out of the update, so those already in the state
  // remain.
  Object.assign(CreditLimitIncreaseState, {
    multiplier: numberAt('multiplier', answer) ?? null,
    token: textAt('token', answer) ?? null,
    bankDetails: { accountNumber: textAt('accountNumber', answer), ifsc: textAt('ifsc', answer) },
    ...(offerConditions.length > 0 && { offerConditions }),
  });
}
