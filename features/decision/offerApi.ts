import { catchAndThrow } from '../../core/errors/catchAndThrow';
import { services } from '../../core/errors/QuorvelError';
import { getDefinedKeysFromData } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { changeAddress } from './address/changeAddress';

type Offer = Readonly<Record<string, unknown>>;

interface Confirmation {
  offerSlected: Offer;
  /** Index of the offer in the list on the page. */
  offerIndex: number;
  /** Names of fields of the offer that are sent to the bank, in addition to `decisionId`, `bankCode` and `bankId`. */
  dataToPass?: readonly string[];
}

/** Next page by response status. Status 500 means that the bank has withdrawn the offer. */
const nextPages = {
  200: { navigateTo: 'ApplicationStatus', params: {} },
  500: { navigateTo: 'EmptyScreen', params: { reason: 'LOCKED_OFFER_FAILURE' } },
} as const;
type NextPage = (typeof nextPages)[keyof typeof nextPages];

/**
 * Returns null if the request fails. Use this function only for requests that the card application doesn't depend on.
 */
const orNull = <Answer>(request: Promise<Answer>): Promise<Answer | null> => request.catch(() => null);

export const offerApi = {
  /** Accepts the offer of one bank. The offers of the other banks are no longer available afterwards. */
  async offerConfirm({ offerSlected, offerIndex, dataToPass = [] }: Confirmation): Promise<NextPage> {
    const named = getDefinedKeysFromData(offerSlected, ['decisionId', 'bankCode', 'bankId', ...dataToPass]);
    try {
      return await new APIService<NextPage>(API_URLS.offerConfirm, {
        method: 'POST',
        body: {
          decisions: [{ ...named, preference: offerIndex }],
          // Sends the whole `customerNo` array, because the backend expects a list.
          customerNumber: GLOBAL_DATA.customerNo,
        },
        successResp: [200, 500],
        validator: (_, { status }) => nextPages[status === 200 ? 200 : 500],
      }).sendRequest();
    } catch (error) {
      throw catchAndThrow(error, 'offerConfirm', services.CardOffer);
    }
  },

  /** Tells the bank to send the card to the address that the bank already has. */
  confirmAddress: () => orNull(changeAddress({ addressConfirmed: true })),
};
