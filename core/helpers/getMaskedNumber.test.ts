/*
 * Checks `getMaskedNumber` with default and custom masks; a given mask stands once for the whole
 * hidden part, so 123456789012 loses eight digits but gains four x's.
 */
import { getMaskedNumber } from './getMaskedNumber';

test.each([
  ['9876543210', undefined, '******3210'],
  [123456789012, { mask: 'xxxx' }, 'xxxx9012'],
  ['123456789042', { mask: 'xxxx', showOnlyLast: 2 }, 'xxxx42'],
  // The backend has already masked this number.
  ['************4321', { mask: 'XXXX ' }, 'XXXX 4321'],
  ['', { mask: 'xxxx' }, ''],
  [undefined, { mask: 'xxxx' }, ''],
])('`getMaskedNumber(%p, %j)` masks a card or account number as "%s"', (number, masking, text) => {
  expect(getMaskedNumber(number, masking)).toBe(text);
});
