import { required } from '../../../core/errors/basicValidators';
import { booleanAt, idAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';

/** Where the holder of the account lives; what the backend leaves out isn't known. */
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

/** Its parts stand in the order in which people write them. */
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
 * Tells the backend where the member's card shall go. Returns whether it doesn't deliver there, or undefined where it
 * says nothing of that.
 */
export const saveFamilyAddress = (address: Readonly<Record<string, unknown>>): Promise<boolean | undefined> =>
  new APIService(API_URLS.familySaveAddress, {
    method: 'POST',
    queryParams: { cardHolderToken: GLOBAL_DATA.cardHolderToken ?? '' },
    body: { addressList: [address] },
    validator: (answer) => booleanAt('disallowedPincodePresent', answer),
  }).sendRequest();

/** What the entry says beside the address itself. */
export function communicationAddress(address: PrimaryAddress, addressSameAsPrimaryCardholder: boolean) {
  const { firstName, lastName, mobileNumber: phone } = GLOBAL_DATA;
  return {
    type: 'Communication',
    ...{ firstName, lastName, phone, country: 'India' },
    ...address,
    addressSameAsPrimaryCardholder,
  };
}
