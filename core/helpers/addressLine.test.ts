/*
 * Checks how address parts are cleaned and joined, and in which order they are read from a record.
 * Values that are neither text nor a valid number, such as NaN, false or an object, must vanish
 * without leaving a separator.
 */
import { addressLine, partsAsWritten } from './addressLine';

test.each<[parts: unknown[], between: string | undefined, line: string]>([
  [['1 Mg Road', '', 'Pune'], undefined, '1 Mg Road, Pune'],
  [['Flat 5B, ', ' Camp,', 411001], undefined, 'Flat 5B, Camp, 411001'],
  [['Pune', null, undefined, ' ', ','], ' - ', 'Pune'],
  [['Pune', Number.NaN, { code: 1 }, false], undefined, 'Pune'],
  [[undefined, null], undefined, ''],
])('`addressLine(%j, %j)` joins the parts of an address to "%s"', (parts, between, line) => {
  expect(addressLine(parts, between)).toBe(line);
});

test('`partsAsWritten` returns the parts of an address in the order in which the backend sent them', () => {
  expect(partsAsWritten({ pinCode: 411001, id: 7, line1: 'Flat 5B' }, ['line1', 'pinCode'])).toEqual([
    411001,
    'Flat 5B',
  ]);
});
