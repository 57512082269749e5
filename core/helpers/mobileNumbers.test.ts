import { lastTenDigits, parseMobileNumber } from './mobileNumbers';

test.each([
  ['9876543210', '9876543210'],
  [' +91 98765-43210', '9876543210'],
  ['919876511111', '9876511111'],
  ['098765 43210', '9876543210'],
  ['9187654321', '9187654321'],
  ['0091 98765 43210', '9876543210'],
  // This number from Singapore has ten digits, like an Indian mobile number.
  ['+65 9123 4567', undefined],
  ['5876543210', undefined],
  ['987654321', undefined],
  ['98765432101', undefined],
  ['98765/../43', undefined],
])('`parseMobileNumber` parses the typed or pasted text "%s" as %s', (text, number) => {
  expect(parseMobileNumber(text)).toBe(number);
});

test.each([
  ['+91 98765-43210', '9876543210'],
  ['098765 43210', '9876543210'],
  ['112', '112'],
  ['0091 98765 43210', '9876543210'],
  // These foreign numbers keep their country code, because their last ten digits could be an Indian mobile number.
  ['+44 7911 123456', '+447911123456'],
  ['0044 7911 123456', '+447911123456'],
  ['+65 9123 4567', '+6591234567'],
])('the phone number %s from the customer’s contacts is shortened to %s', (text, number) => {
  expect(lastTenDigits(text)).toBe(number);
  // The page that receives the number cleans it again, so a second call must not change it.
  expect(lastTenDigits(number)).toBe(number);
});
