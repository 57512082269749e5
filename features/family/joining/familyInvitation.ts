import { recordValidator } from '../../../core/errors/basicValidators';
import { textAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';
import { readOnline } from '../../../core/requests/readOnline';

/** Backends write names in any case. */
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
      primaryName: capitalised(textAt('primaryName', answer) ?? ''),
      limit: amountAt('limit', answer),
    }),
  }).sendRequest();

/** Who has invited the customer to a card, and what may be spent with it in a month. */
export const familyInvitation = createReading({
  request: () => readOnline(askForInvitation),
});
