import { recordValidator } from '../../../core/errors/basicValidators';
import { stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { refetchQueries } from '../../../core/requests/refetchQueries';
import { landlords } from '../landlords/landlords';

export interface LandlordEntry {
  name: string;
  pan: string;
  /** Ten digits. */
  mobile: string;
}

/** Who the landlord is. The backend checks the PAN from then on. */
export async function saveLandlord(id: string, { name, pan, mobile }: LandlordEntry): Promise<void> {
  await new APIService(API_URLS.rentSaveLandlordDetails, {
    method: 'POST',
    body: { id, pan, mobile, name, service: 'RENT' },
    validator: recordValidator,
  }).sendRequest();
  refetchQueries([landlords]);
}

/** How far the check has come. An answer without a word on it says that it still runs. */
export const getPanState = (id: string): Promise<string> =>
  new APIService(API_URLS.rentIsPanVerified, {
    queryParams: { service: 'RENT', id },
    validator: (answer) => stringAt('state', answer) ?? 'PAN_VERIFYING',
  }).sendRequest();
