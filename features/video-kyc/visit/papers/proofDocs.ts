import { required } from '../../../../core/errors/basicValidators';
import { idAt, objectAt, objectsAt, stringAt } from '../../../../core/helpers/lookups';
import { API_URLS } from '../../../../core/requests/API_URLS';
import { APIService } from '../../../../core/requests/APIService';
import { GLOBAL_DATA } from '../../../../core/session/GLOBAL_DATA';
import { saveVisitStep } from '../saveVisitStep';

/** A document that the bank accepts. */
export interface ProofDoc {
  label: string;
  description: string;
  /** What the bank calls it. */
  code: string;
}

export interface ProofDocs {
  addressProofDocList: ProofDoc[];
  /** Of these a tenant shows one as well. */
  rentalDocList: ProofDoc[];
}

const docsIn = (list: string, answer: unknown): ProofDoc[] =>
  (objectsAt(list, answer) ?? []).flatMap((doc) => {
    const code = idAt('value', doc);
    return code
      ? [{ code, label: stringAt('label', doc) ?? code, description: stringAt('description', doc) ?? '' }]
      : [];
  });

/** Which lists there are is the bank's affair; all but one are of proofs of the address. */
function formateDataNew(answer: unknown): ProofDocs {
  const { rentalDocList: _, ...others } = objectAt('', answer) ?? {};
  const addressProofDocList = Object.keys(others).flatMap((list) => docsIn(list, answer));
  return { addressProofDocList, rentalDocList: docsIn('rentalDocList', answer) };
}

/** Rejects also when there is nothing to choose from. */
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
  /** The applicant lives elsewhere than the document says, and shows a second one for it. */
  rentalAgreement: boolean;
  rentalDocList?: string | null;
}

/** Whether the bank has taken them. */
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
