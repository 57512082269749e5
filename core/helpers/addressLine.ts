import { idAt } from './lookups';

/** "1 MG Road, Pune, 411001": what there is of an address. Some parts end with a comma of their own. */
export const addressLine = (parts: readonly unknown[], between = ', '): string =>
  parts
    .map((part) => (idAt('', part) ?? '').replace(/[\s,]+$/, '').trimStart())
    .filter(Boolean)
    .join(between);

/** The parts with these names, in the order in which the backend has written them. */
export const partsAsWritten = (address: object, names: readonly string[]): unknown[] =>
  Object.entries(address).flatMap(([name, part]) => (names.includes(name) ? [part] : []));
