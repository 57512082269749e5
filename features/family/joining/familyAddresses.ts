import { required } from '../../../core/errors/basicValidators';
import { booleanAt, idAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';

/** Address of the main card holder. Parts that are missing in the backend's response are undefined. */
export interface PrimaryAddress {
  line1?: string;
  line2?: string;
  line3?: string;
  landmark?: string;
  city?: string;
  state?: string;
  pinCode?: string;
}

const parts = ['line1', 'line2', 'line3', 'landmark', 'city', 'state', 'pinCode'] as const;

/** Reads an address from a response. Returns undefined if all parts are missing. */
export function addressIn(answer: unknown): PrimaryAddress | undefined {
  const known = parts.flatMap((part) => {
    const text = idAt(part, answer);
    return text ? [[part, text]] : [];
  });
  return known.length > 0 ? Object.fromEntries(known) : undefined;
}

export const primaryAddress = createQuery({
  request: () =>
    new APIService(API_URLS.familyPrimaryAddress, {
      validator: (answer) => required(addressIn(answer), 'address'),
    }).sendRequest(),
});

/**
 * Saves the delivery address of the family member's card. Returns true if the card can't be delivered to this address,
 * or undefined if this information is missing in the response.
 */
export const saveFamilyAddress = (address: Readonly<Record<string, unknown>>): Promise<boolean | undefined> =>
  new APIService(API_URLS.familySaveAddress, {
    method: 'POST',
    queryParams: { cardHolderToken: GLOBAL_DATA.cardHolderToken ?? '' },
    body: { addressList: [address] },
    validator: (answer) => booleanAt('disallowedPincodePresent', answer),
  }).sendRequest();

/** Adds the fields that the backend requires for a delivery address, such as the name and the phone number. */
export function communicationAddress(address: PrimaryAddress, addressSameAsPrimaryCardholder: boolean) {
  const { firstName, lastName, mobileNumber: phone } = GLOBAL_DATA;
  return {
    type: 'Communication',
    ...{ firstName, lastName, phone, country: 'India' },
    ...address,
    addressSameAsPrimaryCardholder,
  };
}
