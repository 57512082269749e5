/*
 * Sends the deposit amount from the cached offer to the backend and writes the resulting terms
 * back into the same cache. `creditOffer` should be loaded first, because the amount is taken from
 * there.
 */
import { recordValidator } from '../../../core/errors/basicValidators';
import { amountAt } from '../../../core/helpers/money';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { fetchWithRetry } from '../../../core/requests/fetchWithRetry';
import { creditOffer } from './CreditOffer';

/** Fetches the interest rate and the tenure of the fixed deposit and adds them to `creditOffer`. */
export async function readFdTerms(): Promise<void> {
  const request = new APIService(API_URLS.calculateFD_Modify, {
    method: 'POST',
    body: { amount: creditOffer.getData()?.fdAmount },
    validator: recordValidator,
  });
  // If the request finally fails, the error reaches the caller and the cached offer stays
  // unchanged.
  const terms = await fetchWithRetry(() => request.sendRequest());
  const rate = amountAt('interestRate', terms);
  // Rounds to two decimals, so 7.256 becomes 7.26. A missing rate or 0 becomes null.
  const fdInterestRate = rate ? Number(rate.toFixed(2)) : null;
  const tenureYears = amountAt('tenureYears', terms) || null;
  creditOffer.updateData((offer) => ({ ...offer, fdInterestRate, tenureYears }));
}
