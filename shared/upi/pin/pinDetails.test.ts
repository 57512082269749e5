import { getPinInputs, noPinDetails, type PinField, withTyped } from './pinDetails';

const shown = (name: PinField, typed: string) => withTyped(noPinDetails, typed, name)[name].value;

test.each([
  ['cardNumber', 'XXXX XXXX X', 'XXXX XXXX XX', 'deleted into the mask'],
  ['cardNumber', 'XX12XX XXXX XX', 'XXXX XXXX XX12', 'typed inside it'],
  ['cardNumber', '12 34 56', 'XXXX XXXX XX12 3456', 'pasted over it'],
  ['expiry', '122', '12 / 2', 'the first digit of the year'],
  ['expiry', '12 / ', '12', 'that digit deleted'],
  ['aadhaar', '123456', '1234 56', 'in groups'],
] as const)('%s "%s" is formatted as "%s": %s', (name, typed, value, _) => {
  expect(shown(name, typed)).toBe(value);
});

test.each([
  ['DEBIT', { cardNumber: '123456', expiry: '1300' }, 'active'],
  ['DEBIT', { cardNumber: '12345', expiry: '1229' }, 'inactive'],
  ['DEBIT', { cardNumber: '123456', expiry: '122' }, 'inactive'],
  ['AADHAAR', { aadhaar: '123456' }, 'active'],
  ['AADHAAR', { aadhaar: '12345' }, 'inactive'],
] as const)('with method %s and %j the button is %s', (method, typed, btnType) => {
  const details = Object.entries(typed).reduce(
    (known, [name, text]) => withTyped(known, text, name as PinField),
    noPinDetails,
  );
  expect(getPinInputs(details, method).btnType).toBe(btnType);
});
