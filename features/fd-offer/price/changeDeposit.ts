import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';

/** Changes the amount of the settled deposit; it goes out as the session has it, or as it was typed. */
export const changeDeposit = (fdAmount: number | string | null): Promise<boolean> =>
  new APIService(API_URLS.fdAmountChange, {
    method: 'POST',
    body: { fdAmount, offerId: GLOBAL_DATA.offerId[0] },
    validator: () => true,
  }).sendRequest();
