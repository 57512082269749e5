import { objectAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { apiFetchInstance } from '../../../core/requests/apiFetchInstance';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { APPLICATION_FORM_DATA } from '../../../shared/application/APPLICATION_FORM_DATA';

/** The request can take two minutes, because the backend contacts the credit bureau before it responds. */
const TIMEOUT_MS = 150_000;

/**
 * Sends the application. Returns the credit bureau's question, or null if the backend refuses the application. Rejects
 * if the response is missing or unreadable. The backend may have received the application even then.
 */
export async function applyForQuorvel(
  ckycSearchDownloadConsent: boolean,
): Promise<Record<string, unknown> | null> {
  const { fName, lName, dob, pan, gender, line1, line2, line3, pinCode } = APPLICATION_FORM_DATA;
  // Stores the name before the request, because the next pages show the name on a picture of the card even if the
  // request fails.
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
    timeout: TIMEOUT_MS,
  });
  if (status !== 200) return null;
  const bureauAnswer = objectAt('', data);
  if (!bureauAnswer) throw new Error('The response is not an object');
  return bureauAnswer;
}
