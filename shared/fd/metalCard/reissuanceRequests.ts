import { required } from '../../../core/errors/basicValidators';
import { addressLine, partsAsWritten } from '../../../core/helpers/addressLine';
import { booleanAt, numberAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { readDeliveryAddress } from '../../card/details/readDeliveryAddress';

/** New card that replaces the customer's current card. */
export interface Reissuance {
  type?: string;
  isMetalUpgrade?: boolean;
  /** Amount that the customer must add to the fixed deposit to get the card, in rupees. */
  deficitAmount?: number;
  refNum?: string;
}

function firstReissuance(answer: unknown): Reissuance | null {
  const [first] = required(objectsAt('result', answer), 'result');
  if (!first) return null;
  return {
    ...first,
    type: stringAt('type', first),
    isMetalUpgrade: booleanAt('isMetalUpgrade', first),
    deficitAmount: numberAt('deficitAmount', first),
    refNum: stringAt('refNum', first),
  };
}

/**
 * Offer of a card that replaces the customer's current card. Null if there is no offer or the customer has already
 * ordered the card.
 */
export const reissuance = createQuery({
  request: () => new APIService(API_URLS.getReissuance, { validator: firstReissuance }).sendRequest(),
});

export const reissuanceRequests = {
  /** Returns the delivery address in one line, or "" if the backend has no address. */
  getDeliveryAddress: async () =>
    addressLine(
      partsAsWritten((await readDeliveryAddress()) ?? {}, ['line1', 'line2', 'city', 'state', 'pinCode']),
    ),

  postReissuance: (refNum?: string) =>
    new APIService(API_URLS.postReissuance, { method: 'POST', body: { refNum } }).sendRequest(),
};
