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
  /** Year, month and day, with "/" or "-" between them. */
  dob: string;
}

const toIdentity = (answer: unknown): Identity => ({
  pan: required(stringAt('pan', answer), 'pan'),
  fName: stringAt('firstName', answer) ?? '',
  lName: stringAt('lastName', answer) ?? '',
  dob: stringAt('dob', answer) ?? '',
});

/** Who the bank takes the applicant for. */
export const identity = createQuery({
  request: () => new APIService(API_URLS.panDetails, { validator: toIdentity }).sendRequest(),
});

/** False: this isn't who the PAN belongs to. */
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

/** The PAN that the bank has is somebody else's. */
export const reportIncorrectPan = () =>
  new APIService(API_URLS.reportIncorrectPan, { method: 'POST' }).sendRequest();
