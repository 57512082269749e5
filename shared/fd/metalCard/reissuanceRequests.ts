import { required } from '../../../core/errors/basicValidators';
import { addressLine, partsAsWritten } from '../../../core/helpers/addressLine';
import { booleanAt, numberAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { readDeliveryAddress } from '../../card/details/readDeliveryAddress';

/** A new card in place of the old one. */
export interface Reissuance {
  type?: string;
  isMetalUpgrade?: boolean;
  /** What the deposit still lacks. */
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

/** What the backend offers until the customer has confirmed it; null where there is none. */
export const reissuance = createQuery({
  request: () => new APIService(API_URLS.getReissuance, { validator: firstReissuance }).sendRequest(),
});

export const reissuanceRequests = {
  /** In one line; empty where the backend has none. */
  getDeliveryAddress: async () =>
    addressLine(
      partsAsWritten((await readDeliveryAddress()) ?? {}, ['line1', 'line2', 'city', 'state', 'pinCode']),
    ),

  postReissuance: (refNum?: string) =>
    new APIService(API_URLS.postReissuance, { method: 'POST', body: { refNum } }).sendRequest(),
};
