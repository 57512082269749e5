import { addressLine, partsAsWritten } from '../../../core/helpers/addressLine';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';

/** Address in the format of the bank. The app sends it back unchanged, including unknown fields. */
export type AddressRecord = Readonly<Record<string, unknown>>;

export interface AddressOption {
  label: string;
  address: string;
  /** Index of the address in the bank's list. */
  value: number;
}

export const applicantsName = () => `${GLOBAL_DATA.firstName} ${GLOBAL_DATA.lastName}`.trim();

/** Formats an address with one line for each field. Only the pincode and the state share a line. */
const optionText = ({ line1, line2, line3, city, state, pinCode }: AddressRecord): string =>
  addressLine([line1, line2, line3, city, addressLine([pinCode, state], ' - ')], ',\n');

/** Formats an address on several lines, for a page that shows only one address. */
export const addressLines = ({ line1, line2, line3, city, state, pinCode }: AddressRecord): string =>
  addressLine([line1, line2, line3, addressLine([addressLine([city, pinCode], ' - '), state], ',\n')], '\n');

/**
 * Returns the addresses that the applicant can select. Empty addresses are left out. `value` is the index in the whole
 * list, so the values may have gaps.
 */
export const transformAddressOptions = (addresses: readonly AddressRecord[]): AddressOption[] =>
  addresses
    .map((address, value) => ({ label: applicantsName(), address: optionText(address), value }))
    .filter(({ address }) => address !== '');

/** Formats an address on one line. The parts of the address keep the order in which the bank sent them. */
export const formatAddress = (address: AddressRecord | null | undefined): string =>
  addressLine(partsAsWritten(address ?? {}, ['line1', 'line2', 'line3', 'city', 'state', 'pinCode']));
