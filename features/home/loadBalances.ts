/*
 * Fetches the balances and copies them into `GLOBAL_DATA`. If the request rejects, nothing has
 * been written yet and the earlier amounts stay.
 */
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';

interface Balances {
  creditLimit?: number;
  totalBalance?: number;
  availableBalance?: number;
  monthlyAmountLimit?: number;
}

/** Brings what is owed and what is left up to date in the session. */
export async function loadBalances(): Promise<void> {
  const answer = await new APIService<Balances>(API_URLS.balanceDetails).sendRequest();
  // Only a missing amount becomes null; a limit of 0 stays 0.
  GLOBAL_DATA.cardLimit[0] = answer.creditLimit ?? null;
  GLOBAL_DATA.outstandingBalance[0] = answer.totalBalance ?? null;
  GLOBAL_DATA.availableBalance[0] = answer.availableBalance ?? null;
  GLOBAL_DATA.monthlyAmountLimit = answer.monthlyAmountLimit ?? null;
}
