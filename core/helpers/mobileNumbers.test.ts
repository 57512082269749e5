import { type Os, os } from '../../platform/os';
import { validateAndExtractLoginMobileNumber, validateAndExtractMobileNumber } from './mobileNumbers';

test.each([
  ['9876543210', '9876543210'],
  [' +91 98765 43210', '9876543210'],
  ['5876543210', ''],
  ['98765432101', ''],
  ['98765/../43', ''],
])('a mobile number: %s', (text, number) => {
  expect(validateAndExtractMobileNumber(text)).toBe(number);
});

test.each<[text: string, system: Os['name'], number: string]>([
  ['+91 98765-43210', 'android', '9876543210'],
  ['+91 98765-43210', 'ios', '9876543210'],
  ['09876543210', 'android', '9876543210'],
  ['09876543210', 'ios', ''],
  ['919876543210', 'android', ''],
  ['+91 9876-54321', 'android', ''],
])('while typing: %s on %s', (text, system, number) => {
  os.name = system;
  expect(validateAndExtractLoginMobileNumber(text)).toBe(number);
});
