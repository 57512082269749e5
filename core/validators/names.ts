/*
 * Checks the names of customers and nominees, and returns the first error found or an empty
 * message. The error flag isn't fixed for each function: `lastNameValidator` can put an error on
 * the first name, and `fullNameValidator` builds the flag from the `type` of its caller. The upper
 * limit for nominee names depends on the bank and product in `GLOBAL_DATA`.
 */
import { PRODUCT_CONSTANTS } from '../records/PRODUCT_CONSTANTS';
import { GLOBAL_DATA } from '../session/GLOBAL_DATA';
import { isAlphabets, isFilled, isSame, isText, trimmedLength } from './texts';
import { type FieldResult, resultOf } from './ValidationResult';

export function firstNameValidator(first: unknown, last: unknown): FieldResult {
  const resultWith = (errMsg: string) => resultOf('fNameError', errMsg);
  if (!isFilled(first)) return resultWith('Please enter your first name.');
  if (!isAlphabets(first)) return resultWith('Your name cannot contain special characters.');
  // `isSame` ignores case, so "Rao" and "rao" are the same name.
  if (isSame(first, last)) return resultWith('Your first and last name cannot be the same.');
  return resultWith('');
}

export function lastNameValidator(first: unknown, last: unknown): FieldResult {
  if (!isText(last)) {
    return resultOf('lNameError', 'Your first name and last name need to be more than 3 characters.');
  }
  if (!isAlphabets(last)) return resultOf('lNameError', 'Your name cannot contain special characters.');
  // Uses the flag of the first name, so the message belongs to that field and not to the last
  // name.
  if (isSame(first, last)) return resultOf('fNameError', 'Please Enter Full Name');
  return resultOf('lNameError', '');
}

export function fullNameValidator(value: unknown, type: string): FieldResult {
  if (!isFilled(value)) return resultOf(`${type}Error`, 'Please enter name.');
  return resultOf(`${type}Error`, isAlphabets(value) ? '' : 'Name cannot contain special characters.');
}

export function nomineeNameValidator(name: unknown): FieldResult {
  const resultWith = (errMsg: string) => resultOf('nomineeNameError', errMsg);
  const { banks, securedProducts } = PRODUCT_CONSTANTS;
  // Evaluated on each call, because `GLOBAL_DATA` can change between calls. Both the bank and the
  // product must match.
  const bankTakesShortNames =
    GLOBAL_DATA.bankCode === banks.FED && GLOBAL_DATA.product === securedProducts.QVL;

  // Outer spaces don't count, so "Al " has length 2 and fails. A value that isn't text has length
  // 0 and also ends here.
  if (trimmedLength(name) <= 2) return resultWith('Nominee name needs to be more than 2 characters.');
  if (!isAlphabets(name)) return resultWith('Nominee name cannot contain special characters.');
  // With this bank and product, 34 characters pass and 35 fail.
  if (bankTakesShortNames && trimmedLength(name) >= 35) {
    return resultWith('Nominee name needs to be less than 35 characters.');
  }
  return resultWith('');
}
