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

/** A field's text; a pincode may be a number. Null where the bank has none. */
function textOf(address: AddressRecord, field: string): string | null {
  const value = address[field];
  return value === undefined || value === null ? null : String(value);
}

export const applicantsName = () => `${GLOBAL_DATA.firstName} ${GLOBAL_DATA.lastName}`.trim();

/** An address with a line for each of its fields. */
function optionText(address: AddressRecord): string {
  const lines = ['line1', 'line2', 'line3', 'city'].map((field) => textOf(address, field));
  const pinCode = textOf(address, 'pinCode');
  return [
    ...lines.map((line) => (line === null ? '' : `${line},\n`)),
    pinCode === null ? '' : `${pinCode} - `,
    textOf(address, 'state') ?? '',
  ].join('');
}

/** The address as it stands on a card of its own; what the bank doesn't know leaves its place empty. */
export function addressLines(address: AddressRecord): string {
  const [line1, line2, line3, city, state, pinCode] = fields.map((field) => textOf(address, field) ?? '');
  return `${line1}\n${line2}\n${line3}\n${city} - ${pinCode},\n${state}`;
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
    .filter((text) => text !== null)
    .map((text) => (text.endsWith(',') ? `${text} ` : `${text}, `))
    .join('')
    .slice(0, -2);
