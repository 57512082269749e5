import { addressLine } from '../../../core/helpers/addressLine';
import { type AddressRecord, applicantsName } from '../../../shared/application/delivery/addressTexts';

export interface AddressCardRecord {
  lable: string;
  description: string;
}

/** Formats an address in two lines: house and street, then city, state and pincode. `lable` is the applicant's name. */
export function formateAddress(address: AddressRecord = {}): AddressCardRecord {
  const { line1, line2, line3, city, state, stateName, pinCode } = address;
  const region = addressLine([state || stateName, pinCode], ' - ');
  return {
    lable: applicantsName(),
    description: addressLine([addressLine([line1, line2, line3]), addressLine([city, region])], '\n'),
  };
}
