import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';

/** Changes the amount of the settled deposit; it goes out as the session has it, or as it was typed. */
export async function changeDeposit(fdAmount: number | string | null): Promise<void> {
  const body = { fdAmount, offerId: GLOBAL_DATA.offerId[0] };
  await new APIService(API_URLS.fdAmountChange, { method: 'POST', body }).sendRequest();
  // Whoever needs it next asks the company.
  GLOBAL_DATA.fdAmount[0] = null;
}
