import { required } from '../../../../core/errors/basicValidators';
import { idAt, objectAt, objectsAt, stringAt } from '../../../../core/helpers/lookups';
import { API_URLS } from '../../../../core/requests/API_URLS';
import { APIService } from '../../../../core/requests/APIService';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { saveVisitStep } from '../saveVisitStep';

/** Document that the bank accepts as proof of address. */
export interface ProofDoc {
  label: string;
  description: string;
  /** Id of the document at the bank. */
  code: string;
}

export interface ProofDocs {
  addressProofDocList: ProofDoc[];
  /** Additional documents for tenants, who have to show one of them. */
  rentalDocList: ProofDoc[];
}

const docsIn = (list: string, answer: unknown): ProofDoc[] =>
  (objectsAt(list, answer) ?? []).flatMap((doc) => {
    const code = idAt('value', doc);
    return code
      ? [{ code, label: stringAt('label', doc) ?? code, description: stringAt('description', doc) ?? '' }]
      : [];
  });

/**
 * Splits the documents in the bank's response into rental documents and proofs of address. All lists except
 * `rentalDocList` contain proofs of address, and the names of these lists vary.
 */
function formateDataNew(answer: unknown): ProofDocs {
  const { rentalDocList: _, ...others } = objectAt('', answer) ?? {};
  const addressProofDocList = Object.keys(others).flatMap((list) => docsIn(list, answer));
  return { addressProofDocList, rentalDocList: docsIn('rentalDocList', answer) };
}

/** Fetches the documents that the bank accepts. Rejects if there are none. */
export const getDocsList = (url: string): Promise<ProofDocs> =>
  new APIService(url, {
    validator(answer) {
      const docs = formateDataNew(answer);
      required(docs.addressProofDocList[0], 'documents');
      return docs;
    },
  }).sendRequest();

interface ChosenDocs {
  proofOfAddress: string;
  /**
   * True if the applicant also shows a rental agreement, for example because the chosen document contains another
   * address.
   */
  rentalAgreement: boolean;
  rentalDocList?: string | null;
}

/** Saves the chosen documents. Returns true if the bank has accepted them. */
export async function saveDocsSelected(document: ChosenDocs): Promise<boolean> {
  const { reschedulePkycAttempt, reappointmentPkyc } = GLOBAL_DATA;
  const answer = await saveVisitStep({
    url: API_URLS.pkycSaveProofDocs,
    body: {
      documentRequest: {
        document,
        attemptToReschedule: reschedulePkycAttempt[0],
        reappointmentAttempt: reappointmentPkyc[0],
      },
    },
    success: 201,
    funcName: 'saveDocsSelected',
    fileName: 'PkycDocumentSelection',
  });
  if (answer) reappointmentPkyc[0] = false;
  return answer !== null;
}
