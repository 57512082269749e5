import { recordValidator } from '../../../core/errors/basicValidators';
import { stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { refetchQueries } from '../../../core/requests/refetchQueries';
import { landlords } from '../landlords/landlords';

export interface LandlordEntry {
  name: string;
  pan: string;
  /** Mobile number with ten digits. */
  mobile: string;
}

/** Saves the landlord's details. The backend then verifies the PAN. */
export async function saveLandlord(id: string, { name, pan, mobile }: LandlordEntry): Promise<void> {
  await new APIService(API_URLS.rentSaveLandlordDetails, {
    method: 'POST',
    body: { id, pan, mobile, name, service: 'RENT' },
    validator: recordValidator,
  }).sendRequest();
  refetchQueries([landlords]);
}

/**
 * Fetches the status of the PAN verification. A response without a status means that the verification is still running.
 */
export const getPanState = (id: string): Promise<string> =>
  new APIService(API_URLS.rentIsPanVerified, {
    pathParams: '/',
    queryParams: { service: 'RENT', id },
    validator: (answer) => stringAt('state', answer) ?? 'PAN_VERIFYING',
  }).sendRequest();
