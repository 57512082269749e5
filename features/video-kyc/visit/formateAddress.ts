import { idAt } from '../../../core/helpers/lookups';
import { applicantsName } from '../../../shared/application/delivery/addressTexts';

/** What an address card shows. */
export interface AddressCardRecord {
  lable: string;
  description: string;
}

/** The applicant's address in two lines: the house, and the town. */
export function formateAddress(address: unknown = {}): AddressCardRecord {
  const part = (name: string, end: string) => {
    const text = idAt(name, address);
    return text === undefined ? '' : text.trim() + end;
  };
  const house = ['line1', 'line2', 'line3'].map((line) => part(line, ', ')).join('');
  const state = part('state', ' - ') || part('stateName', ' - ');
  return {
    lable: applicantsName(),
    description: `${house}\n${part('city', ', ')}${state}${part('pinCode', ', ')}`,
  };
}
