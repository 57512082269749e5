import { addressLine } from '../../../core/helpers/addressLine';
import { type AddressRecord, applicantsName } from '../../../shared/application/delivery/addressTexts';

/** What an address card shows. */
export interface AddressCardRecord {
  lable: string;
  description: string;
}

/** The applicant's address in two lines: the house, and the town. */
export function formateAddress(address: AddressRecord = {}): AddressCardRecord {
  const { line1, line2, line3, city, state, stateName, pinCode } = address;
  const region = addressLine([state || stateName, pinCode], ' - ');
  return {
    lable: applicantsName(),
    description: addressLine([addressLine([line1, line2, line3]), addressLine([city, region])], '\n'),
  };
}
