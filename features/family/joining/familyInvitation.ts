import { recordValidator } from '../../../core/errors/basicValidators';
import { stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { fetchWithRetry } from '../../../core/requests/fetchWithRetry';

/** Capitalises each word of a name, because the backend may send names in lower case. */
const capitalised = (name: string) =>
  name
    .trim()
    .split(/\s+/)
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');

const askForInvitation = () =>
  new APIService(API_URLS.familySecondaryDetails, {
    validator: recordValidator,
    formatter: (answer) => ({
      primaryName: capitalised(stringAt('primaryName', answer) ?? ''),
      limit: amountAt('limit', answer),
    }),
  }).sendRequest();

/** Invitation that this customer has received, with the sender's name and the monthly limit. */
export const familyInvitation = createQuery({
  request: () => fetchWithRetry(askForInvitation),
});
