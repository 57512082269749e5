/*
 * Reads the customer's delivery address from the backend and saves an address for a landlord. Both
 * directions share one shape, so a fetched address can be passed on to be saved without changes.
 * Saving also refreshes the landlords, whose data would otherwise be out of date.
 */
import { recordValidator, required } from '../../../core/errors/basicValidators';
import { objectAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { refetchQueries } from '../../../core/requests/refetchQueries';
import { landlords } from '../landlords/landlords';

export interface LandlordPlace {
  line1: string;
  line2: string;
  line3: string;
  city: string;
  state: string;
  pinCode: string;
  /** Undefined if the customer has typed the address. */
  landmark?: string;
}

/** Fetches the customer's delivery address. Rejects if the address is incomplete. */
export const getAddress = (): Promise<LandlordPlace> =>
  new APIService(API_URLS.rentGetDeliveryAddress, {
    pathParams: '/',
    queryParams: { service: 'RENT' },
    validator(answer) {
      const address = required(objectAt('deliveryAddress', answer), 'deliveryAddress');
      const text = (name: string) => stringAt(name, address);
      return {
        line1: required(text('line1'), 'line1'),
        line2: text('line2') ?? '',
        line3: text('line3') ?? '',
        pinCode: required(text('pinCode'), 'pinCode'),
        city: required(text('city'), 'city'),
        landmark: text('landmark') ?? '',
        state: text('state') ?? '',
      };
    },
  }).sendRequest();

/**
 * Renames pinCode to pincode, the spelling in the request's body. A landmark that is undefined
 * drops out of the JSON.
 */
export async function saveAddress(id: string, place: LandlordPlace): Promise<void> {
  const { line1, line2, line3, city, pinCode: pincode, landmark, state } = place;
  await new APIService(API_URLS.rentSaveLandlordAddress, {
    method: 'POST',
    body: { line1, line2, line3, city, pincode, landmark, state, id, service: 'RENT' },
    validator: recordValidator,
  }).sendRequest();
  // Runs only after the save has succeeded, because a rejected request leaves the function before
  // this line.
  refetchQueries([landlords]);
}
