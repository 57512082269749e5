import { recordValidator } from '../../core/errors/basicValidators';
import { amountAt } from '../../core/helpers/money';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';

/** Takes what the bank pays for the session's deposit, and how long that runs, into the session. */
export async function readFdTerms(): Promise<void> {
  const terms = await new APIService(API_URLS.calculateFD_Modify, {
    method: 'POST',
    body: { amount: GLOBAL_DATA.fdAmount[0] },
    validator: recordValidator,
  }).sendRequest();
  const rate = amountAt('interestRate', terms);
  GLOBAL_DATA.fdInterestRate = rate ? Number(rate.toFixed(2)) : null;
  GLOBAL_DATA.tenureYears = amountAt('tenureYears', terms) || null;
}
