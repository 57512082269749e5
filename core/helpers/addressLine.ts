import { idAt } from './lookups';

/** Joins the parts of an address that aren't empty: "1 MG Road, Pune, 411001". Removes commas at the end of a part. */
export const addressLine = (parts: readonly unknown[], between = ', '): string =>
  parts
    .map((part) => (idAt('', part) ?? '').replace(/[\s,]+$/, '').trimStart())
    .filter(Boolean)
    .join(between);

/** Returns the values of the given fields, in the order in which the backend sent them. */
export const partsAsWritten = (address: object, names: readonly string[]): unknown[] =>
  Object.entries(address).flatMap(([name, part]) => (names.includes(name) ? [part] : []));
