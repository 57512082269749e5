import { required } from '../../../core/errors/basicValidators';
import { stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';

export interface Identity {
  pan: string;
  fName: string;
  lName: string;
  /** Date of birth: "1994-08-14" or "1994/08/14". */
  dob: string;
}

const toIdentity = (answer: unknown): Identity => ({
  pan: required(stringAt('pan', answer), 'pan'),
  fName: stringAt('firstName', answer) ?? '',
  lName: stringAt('lastName', answer) ?? '',
  dob: stringAt('dob', answer) ?? '',
});

/** Applicant's name, PAN and date of birth, as the bank has them. */
export const identity = createQuery({
  request: () => new APIService(API_URLS.panDetails, { validator: toIdentity }).sendRequest(),
});

/** Sends the confirmed name and date of birth to the bank. Returns false if they don't match the PAN. */
export async function confirmIdentity(details: Identity): Promise<boolean> {
  const { fName, lName, dob } = details;
  const isAccepted = await new APIService(API_URLS.confirmPanDetails, {
    method: 'POST',
    body: { firstName: fName.trim(), lastName: lName.trim(), dob: dob.replaceAll('/', '-') },
    successResp: [200, 417],
    validator: (_, { status }) => status === 200,
  }).sendRequest();
  if (!isAccepted) return false;
  identity.updateData(() => details);
  Object.assign(GLOBAL_DATA, { firstName: fName.trim(), lastName: lName.trim() });
  return true;
}

/** Tells the bank that the PAN belongs to another person. */
export const reportIncorrectPan = () =>
  new APIService(API_URLS.reportIncorrectPan, { method: 'POST' }).sendRequest();
