import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { creditOffer } from '../../../shared/decision/offer/CreditOffer';

/** Changes the amount of the settled deposit; it goes out as the offer has it, or as it was typed. */
export const changeDeposit = (fdAmount: number | string | null): Promise<boolean> =>
  new APIService(API_URLS.fdAmountChange, {
    method: 'POST',
    body: { fdAmount, offerId: creditOffer.getData()?.offerId },
    validator: () => true,
  }).sendRequest();
