/*
 * Checks how `withTyped` rewrites the text of a PIN field and when `getPinInputs` activates the
 * button. The expected texts include the card mask and the separators, because the form stores the
 * formatted value and not the raw input.
 */
import { getPinInputs, noPinDetails, type PinField, withTyped } from './pinDetails';

/**
 * Starts from the empty form for each text, so `typed` stands for the whole content of the field
 * after the edit, not for one more keystroke.
 */
const shown = (name: PinField, typed: string) => withTyped(noPinDetails, typed, name)[name].value;

test.each([
  ['cardNumber', 'XXXX XXXX X', 'XXXX XXXX XX', 'a part of the mask was deleted'],
  ['cardNumber', 'XX12XX XXXX XX', 'XXXX XXXX XX12', 'digits were typed inside the mask'],
  ['cardNumber', '12 34 56', 'XXXX XXXX XX12 3456', 'digits were pasted over the mask'],
  ['expiry', '122', '12 / 2', 'the first digit of the year was typed'],
  ['expiry', '12 / ', '12', 'the first digit of the year was deleted'],
  ['aadhaar', '123456', '1234 56', 'six digits were typed'],
] as const)(
  'in the form for a new UPI PIN, the field `%s` reformats "%s" to "%s" if %s',
  (name, typed, value, _) => {
    expect(shown(name, typed)).toBe(value);
  },
);

test.each([
  ['DEBIT', { cardNumber: '123456', expiry: '1300' }, 'active'],
  ['DEBIT', { cardNumber: '12345', expiry: '1229' }, 'inactive'],
  ['DEBIT', { cardNumber: '123456', expiry: '122' }, 'inactive'],
  ['AADHAAR', { aadhaar: '123456' }, 'active'],
  ['AADHAAR', { aadhaar: '12345' }, 'inactive'],
] as const)(
  'with the method %s and the input %j, the form for setting a UPI PIN has an %s button',
  (method, typed, btnType) => {
    // `withTyped` returns a new object, so the result of each field has to be passed on to the
    // next one.
    const details = Object.entries(typed).reduce(
      (known, [name, text]) => withTyped(known, text, name as PinField),
      noPinDetails,
    );
    expect(getPinInputs(details, method).btnType).toBe(btnType);
  },
);
