import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';

/** As the bank has it. It goes back unchanged, with whatever else it holds. */
export type AddressRecord = Readonly<Record<string, unknown>>;

export interface AddressOption {
  label: string;
  address: string;
  /** The address's place in the bank's list. */
  value: number;
}

const fields = ['line1', 'line2', 'line3', 'city', 'state', 'pinCode'];

/** A field's text, without the comma that some end with; a pincode may be a number. Empty where the bank has none. */
const textOf = (address: AddressRecord, field: string): string =>
  String(address[field] ?? '').replace(/[\s,]+$/, '');

/** What there is of the parts. */
export const joined = (parts: readonly string[], between: string) => parts.filter(Boolean).join(between);

export const applicantsName = () => `${GLOBAL_DATA.firstName} ${GLOBAL_DATA.lastName}`.trim();

/** An address with a line for each of its fields. */
function optionText(address: AddressRecord): string {
  const [line1, line2, line3, city, state, pinCode] = fields.map((field) => textOf(address, field));
  return joined([line1, line2, line3, city, joined([pinCode, state], ' - ')], ',\n');
}

/** The address as it stands on a card of its own. */
export function addressLines(address: AddressRecord): string {
  const [line1, line2, line3, city, state, pinCode] = fields.map((field) => textOf(address, field));
  return joined([line1, line2, line3, joined([joined([city, pinCode], ' - '), state], ',\n')], '\n');
}

/** What can be chosen. An address of which nothing is known can't, and the others keep their places. */
export const transformAddressOptions = (addresses: readonly AddressRecord[]): AddressOption[] =>
  addresses
    .map((address, value) => ({ label: applicantsName(), address: optionText(address), value }))
    .filter(({ address }) => address !== '');

/** The address in one line, in the order in which the bank names its fields. */
export const formatAddress = (address: AddressRecord | null | undefined): string =>
  Object.keys(address ?? {})
    .filter((field) => fields.includes(field))
    .map((field) => textOf(address ?? {}, field))
    .filter(Boolean)
    .join(', ');
