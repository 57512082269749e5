import { isEmpty, isFilled, isText } from './texts';
import { type FieldResult, firstErrorOf, resultOf } from './ValidationResult';

const FORBIDDEN = `Characters such as  < > " ' & C/0 S/O are not permitted`;
const COMPULSORY = 'Input is compulsory';

/**
 * Returns true if the text contains special characters, "C/O" or "S/O". Also finds "C/0" with a zero instead of the
 * letter O.
 */
const hasForbiddenText = (text: unknown): boolean =>
  isText(text) && (/[<>"'&“”‘’]/.test(text) || /\b[cs]\/[o0]\b/i.test(text));

const isNotEnglish = (text: unknown): boolean => isText(text) && /[^\x20-\x7e\s]/.test(text);

const lineCheck =
  (errType: string, notEnglish: string) =>
  (text: unknown): FieldResult => {
    if (hasForbiddenText(text)) return resultOf(errType, FORBIDDEN);
    if (isEmpty(text)) return resultOf(errType, COMPULSORY);
    return resultOf(errType, isNotEnglish(text) ? notEnglish : '');
  };

export const line1Validator = lineCheck('line1Error', 'Please enter your address in English');
export const line2Validator = lineCheck('line2Error', 'Please enter your address in English');
export const line3Validator = lineCheck('line3Error', 'Please enter your address in English');
export const cityValidator = lineCheck('cityError', 'Please enter your city name in English');
export const stateValidator = lineCheck('stateError', 'Please enter your state name in English');

export function pinCodeValidator(pin: unknown): FieldResult {
  if (!isFilled(pin)) return resultOf('pinCodeError', COMPULSORY);
  return resultOf('pinCodeError', /^\d{6}$/.test(pin) ? '' : 'Please enter valid pincode');
}

interface Address {
  pinCode?: string;
  line1?: string;
  line2?: string;
  line3?: string;
}

export function checkAddressValidation({ pinCode, line1, line2, line3 }: Address): FieldResult {
  return firstErrorOf(
    () => pinCodeValidator(pinCode),
    () => line1Validator(line1),
    () => line2Validator(line2),
    () => line3Validator(line3),
  );
}

/**
 * Estimates how complete an address is, from 0 to 100. Forms show a warning below 60. The score counts the different
 * letters of each line, so repeated letters and repeated lines add little. A house number adds points. Three different
 * lines always get at least 60, because addresses in villages are short.
 */
export function addressScoreStrength(...lines: (string | undefined)[]): number {
  const letters = lines.map((line = '') =>
    [...new Set(line.toLowerCase().match(/[a-z0-9]/g))].sort().join(''),
  );
  const ofLines = [...new Set(letters)].reduce((score, line) => score + 3.5 * Math.min(line.length, 8), 0);
  const score = Math.round(ofLines + (/\d/.test(letters.join('')) ? 16 : 0));
  const saysAll = new Set(letters).size === 3 && letters.every((line) => line.length > 1);
  return saysAll ? Math.max(60, score) : score;
}
