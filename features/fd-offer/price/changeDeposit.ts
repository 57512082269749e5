import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { creditOffer } from '../../../shared/decision/offer/CreditOffer';

/**
 * Changes the amount of a confirmed deposit. `fdAmount` is a number if it comes from the offer, and a string if the
 * applicant has typed it.
 */
export const changeDeposit = (fdAmount: number | string | null): Promise<boolean> =>
  new APIService(API_URLS.fdAmountChange, {
    method: 'POST',
    body: { fdAmount, offerId: creditOffer.getData()?.offerId },
    validator: () => true,
  }).sendRequest();
