/*
 * Tests the two text formats of a delivery address and the list of options built from several
 * addresses. The same record goes through both formatters, which shows where they differ: the
 * options use a fixed order of fields, while the one-line format follows the order in the record.
 */
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { formatAddress, transformAddressOptions } from './addressTexts';

const whole = {
  line1: 'Flat 5B',
  line2: 'MG Road',
  line3: 'Camp',
  city: 'Pune',
  state: 'Maharashtra',
  pinCode: '411001',
};

test.each([
  [
    whole,
    'Flat 5B,\nMG Road,\nCamp,\nPune,\n411001 - Maharashtra',
    'Flat 5B, MG Road, Camp, Pune, Maharashtra, 411001',
  ],
  [
    { pinCode: 411001, line1: 'Flat 5B,', line2: null, line3: '', id: 7 },
    'Flat 5B,\n411001',
    '411001, Flat 5B',
  ],
])(
  'the delivery address %j is formatted on several lines as %j, and on one line as %j',
  (address, lines, line) => {
    // In the second row, the numeric pincode becomes text, blank fields and the unknown `id` are
    // left out, and the comma after "Flat 5B" isn't doubled.
    expect(transformAddressOptions([address])[0].address).toBe(lines);
    expect(formatAddress(address)).toBe(line);
  },
);

test('an empty delivery address isn’t offered for selection', () => {
  Object.assign(GLOBAL_DATA, { firstName: 'Asha', lastName: 'Rao' });
  // The blank address in the middle is dropped, but the last one keeps its index 2, because
  // `value` must still point into the bank's full list.
  const options = transformAddressOptions([whole, { id: 2, line1: null }, whole]);
  expect(options.map(({ label, value }) => [label, value])).toEqual([
    ['Asha Rao', 0],
    ['Asha Rao', 2],
  ]);
  expect(formatAddress({ id: 2, line1: null })).toBe('');
  expect(formatAddress(null)).toBe('');
});
