import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { creditOffer } from '../../../shared/decision/offer/CreditOffer';

/** Changes the amount of a confirmed deposit. An amount from the offer is a number, a typed amount is a text. */
export const changeDeposit = (fdAmount: number | string | null): Promise<boolean> =>
  new APIService(API_URLS.fdAmountChange, {
    method: 'POST',
    body: { fdAmount, offerId: creditOffer.getData()?.offerId },
    validator: () => true,
  }).sendRequest();
