import { addressLine, partsAsWritten } from '../../../core/helpers/addressLine';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';

/** As the bank has it. It goes back unchanged, with whatever else it holds. */
export type AddressRecord = Readonly<Record<string, unknown>>;

export interface AddressOption {
  label: string;
  address: string;
  /** The address's place in the bank's list. */
  value: number;
}

export const applicantsName = () => `${GLOBAL_DATA.firstName} ${GLOBAL_DATA.lastName}`.trim();

/** An address with a line for each of its fields. */
const optionText = ({ line1, line2, line3, city, state, pinCode }: AddressRecord): string =>
  addressLine([line1, line2, line3, city, addressLine([pinCode, state], ' - ')], ',\n');

/** The address as it stands on a card of its own. */
export const addressLines = ({ line1, line2, line3, city, state, pinCode }: AddressRecord): string =>
  addressLine([line1, line2, line3, addressLine([addressLine([city, pinCode], ' - '), state], ',\n')], '\n');

/** What can be chosen. An address of which nothing is known can't, and the others keep their places. */
export const transformAddressOptions = (addresses: readonly AddressRecord[]): AddressOption[] =>
  addresses
    .map((address, value) => ({ label: applicantsName(), address: optionText(address), value }))
    .filter(({ address }) => address !== '');

/** The address in one line, in the order in which the bank names its fields. */
export const formatAddress = (address: AddressRecord | null | undefined): string =>
  addressLine(partsAsWritten(address ?? {}, ['line1', 'line2', 'line3', 'city', 'state', 'pinCode']));
