import { dataValidator, needed } from '../../core/errors/basicValidators';
import { checkForKey, recordsAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createReading } from '../../core/requests/createReading';
import { type Emi, emiOf } from './Emi';
import { YOUR_EMI_DATA } from './YOUR_EMI_DATA';

/** Who has no EMIs gets an answer without the list. */
function emisValidator(answer: unknown): Emi[] {
  if (!checkForKey('installments', dataValidator(answer))[0]) return [];
  return needed(recordsAt('installments', answer), 'installments').map(emiOf);
}

/** All EMIs of the card, running and closed. */
export const emis = createReading({
  request: () => new APIService(API_URLS.getAllInstallemnts, { validator: emisValidator }).sendRequest(),
  keep(data) {
    YOUR_EMI_DATA.data = data;
  },
});
