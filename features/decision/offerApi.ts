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
  /** Its place among the offers that the applicant saw. */
  offerIndex: number;
  /** What else of the offer the bank is told. */
  dataToPass?: readonly string[];
}

/** Where a confirmation leads. With 500 the bank says that this offer can't be had any more. */
const nextPages = {
  200: { navigateTo: 'ApplicationStatus', params: {} },
  500: { navigateTo: 'EmptyScreen', params: { reason: 'LOCKED_OFFER_FAILURE' } },
} as const;
type NextPage = (typeof nextPages)[keyof typeof nextPages];

/** Null for whatever goes wrong: the applicant goes on without it. */
const orNull = <Answer>(request: Promise<Answer>): Promise<Answer | null> => request.catch(() => null);

export const offerApi = {
  /** Takes the offer of one bank; the others are gone with it. */
  async offerConfirm({ offerSlected, offerIndex, dataToPass = [] }: Confirmation): Promise<NextPage> {
    const named = getDefinedKeysFromData(offerSlected, ['decisionId', 'bankCode', 'bankId', ...dataToPass]);
    try {
      return await new APIService<NextPage>(API_URLS.offerConfirm, {
        method: 'POST',
        body: {
          decisions: [{ ...named, preference: offerIndex }],
          // The cell itself: the backend wants a list.
          customerNumber: GLOBAL_DATA.customerNo,
        },
        successResp: [200, 500],
        validator: (_, { status }) => nextPages[status === 200 ? 200 : 500],
      }).sendRequest();
    } catch (error) {
      throw catchAndThrow(error, 'offerConfirm', services.CardOffer);
    }
  },

  /** The card may go to the address that the bank knows. */
  confirmAddress: () => orNull(changeAddress({ addressConfirmed: true })),
};
