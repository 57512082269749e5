import { addressLine, partsAsWritten } from '../../../core/helpers/addressLine';
import { flagAt, numberAt, recordsAt, textAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { readDeliveryAddress } from '../../card/details/readDeliveryAddress';

/** A new card in place of the old one. */
export interface Reissuance {
  type?: string;
  isMetalUpgrade?: boolean;
  /** What the deposit still lacks. */
  deficitAmount?: number;
  refNum?: string;
}

function firstReissuance(answer: unknown): Reissuance | undefined {
  const [first] = recordsAt('result', answer) ?? [];
  return (
    first && {
      ...first,
      type: textAt('type', first),
      isMetalUpgrade: flagAt('isMetalUpgrade', first),
      deficitAmount: numberAt('deficitAmount', first),
      refNum: textAt('refNum', first),
    }
  );
}

export const reissuanceRequests = {
  getReissuance: () => new APIService(API_URLS.getReissuance, { validator: firstReissuance }).sendRequest(),

  /** In one line; empty where the company has none. */
  getDeliveryAddress: async () =>
    addressLine(
      partsAsWritten((await readDeliveryAddress()) ?? {}, ['line1', 'line2', 'city', 'state', 'pinCode']),
    ),

  postReissuance: (refNum?: string) =>
    new APIService(API_URLS.postReissuance, { method: 'POST', body: { refNum } }).sendRequest(),
};
