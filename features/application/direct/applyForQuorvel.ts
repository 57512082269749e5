import { objectAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { APPLICATION_FORM_DATA } from '../../../shared/application/APPLICATION_FORM_DATA';

/** The backend asks the credit bureau before it answers: the page speaks of two minutes. */
const TIMEOUT = 150_000;

/**
 * Sends the whole application and answers what the credit bureau asks; null where the backend refuses it. Rejects where
 * no answer came or none that can be read: it may be in all the same.
 */
export async function applyForQuorvel(
  ckycSearchDownloadConsent: boolean,
): Promise<Record<string, unknown> | null> {
  const { fName, lName, dob, pan, gender, line1, line2, line3, pinCode } = APPLICATION_FORM_DATA;
  // Whatever becomes of the answer, the card of the next pages bears this name.
  Object.assign(GLOBAL_DATA, { firstName: fName, lastName: lName });
  const application = {
    customerDetails: {
      firstName: fName,
      lastName: lName,
      dob: dob.replaceAll('/', '-'),
      pan,
      gender: gender.toUpperCase(),
    },
    addressDetails: { line1, line2, line3, pinCode },
    ckycSearchDownloadConsent,
  };
  const { status, data } = await apiFetchInstance(API_URLS.apply_quorvel, 'POST', application, {
    timeout: TIMEOUT,
  });
  if (status !== 200) return null;
  const bureauAnswer = objectAt('', data);
  if (!bureauAnswer) throw new Error('The answer is no record');
  return bureauAnswer;
}
