import { recordValidator } from '../../../core/errors/basicValidators';
import { amountAt } from '../../../core/helpers/money';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { readOnline } from '../../../core/requests/readOnline';
import { creditOffer } from './CreditOffer';

/** What the bank pays for the deposit behind its offer, and how long that runs, is part of the offer from now on. */
export async function readFdTerms(): Promise<void> {
  const request = new APIService(API_URLS.calculateFD_Modify, {
    method: 'POST',
    body: { amount: creditOffer.known()?.fdAmount },
    validator: recordValidator,
  });
  const terms = await readOnline(() => request.sendRequest());
  const rate = amountAt('interestRate', terms);
  const fdInterestRate = rate ? Number(rate.toFixed(2)) : null;
  const tenureYears = amountAt('tenureYears', terms) || null;
  creditOffer.change((offer) => ({ ...offer, fdInterestRate, tenureYears }));
}
