import { idAt } from '../../../core/helpers/lookups';
import { applicantsName, joined } from '../../../shared/application/delivery/addressTexts';

/** What an address card shows. */
export interface AddressCardRecord {
  lable: string;
  description: string;
}

/** The applicant's address in two lines: the house, and the town. */
export function formateAddress(address: unknown = {}): AddressCardRecord {
  const part = (name: string) => idAt(name, address)?.trim() ?? '';
  const region = joined([part('state') || part('stateName'), part('pinCode')], ' - ');
  return {
    lable: applicantsName(),
    description: joined(
      [joined(['line1', 'line2', 'line3'].map(part), ', '), joined([part('city'), region], ', ')],
      '\n',
    ),
  };
}
