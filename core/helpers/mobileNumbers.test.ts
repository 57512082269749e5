import { lastTenDigits, typedNumber } from './mobileNumbers';

test.each([
  ['9876543210', '9876543210'],
  [' +91 98765-43210', '9876543210'],
  ['919876511111', '9876511111'],
  ['098765 43210', '9876543210'],
  ['9187654321', '9187654321'],
  ['5876543210', undefined],
  ['987654321', undefined],
  ['98765432101', undefined],
  ['98765/../43', undefined],
])('typed or pasted, %s is %s', (text, number) => {
  expect(typedNumber(text)).toBe(number);
});

test.each([
  ['+91 98765-43210', '9876543210'],
  ['098765 43210', '9876543210'],
  ['112', '112'],
  // Its last ten digits are somebody's in India.
  ['+44 7911 123456', '447911123456'],
])('the contact %s is %s', (text, number) => {
  expect(lastTenDigits(text)).toBe(number);
});
