import { needed } from '../../../core/errors/basicValidators';
import { addressLine, partsAsWritten } from '../../../core/helpers/addressLine';
import { flagAt, numberAt, recordsAt, textAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';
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
  const [first] = needed(recordsAt('result', answer), 'result');
  if (!first) return null;
  return {
    ...first,
    type: textAt('type', first),
    isMetalUpgrade: flagAt('isMetalUpgrade', first),
    deficitAmount: numberAt('deficitAmount', first),
    refNum: textAt('refNum', first),
  };
}

/** What the company offers until the customer has confirmed it; null where there is none. */
export const reissuance = createReading({
  request: () => new APIService(API_URLS.getReissuance, { validator: firstReissuance }).sendRequest(),
});

export const reissuanceRequests = {
  /** In one line; empty where the company has none. */
  getDeliveryAddress: async () =>
    addressLine(
      partsAsWritten((await readDeliveryAddress()) ?? {}, ['line1', 'line2', 'city', 'state', 'pinCode']),
    ),

  postReissuance: (refNum?: string) =>
    new APIService(API_URLS.postReissuance, { method: 'POST', body: { refNum } }).sendRequest(),
};
