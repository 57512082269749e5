/*
 * Checks the personal details of a form. `firstErrorOf` runs the checks one by one and stops at
 * the first error, so the order of the list decides which message the customer sees.
 */
import { parseDate, yearsSince } from '../helpers/dates';
import { firstNameValidator, lastNameValidator } from './names';
import { isEmpty, isSame, isText } from './texts';
import { type FieldResult, firstErrorOf, resultOf } from './ValidationResult';

export function dobValidator(dob: unknown, format = 'DD-MM-YYYY'): FieldResult {
  const day = isText(dob) ? parseDate(dob.trim(), format) : null;
  if (!day) return resultOf('dobError', 'Please enter valid date of birth');
  // Exactly 18 passes, since only a smaller result is an error.
  return resultOf('dobError', yearsSince(day) < 18 ? 'Age should be greater than 18 years' : '');
}

interface BasicDetails {
  fName?: string;
  lName?: string;
  dob?: string;
  gender?: string;
}

export function checkBasicDetailsValidations({ fName = '', lName, dob, gender }: BasicDetails): FieldResult {
  // The names aren't trimmed here, so spaces count. "A" and "B" give 1 + 1 = 2, which is too
  // short, while "Al" and "B" give 3.
  const isShort = fName.length + (lName ?? '').length <= 2;
  return firstErrorOf(
    () => firstNameValidator(fName, lName),
    () => lastNameValidator(fName, lName),
    () => resultOf('fNameError', isShort ? 'Your full name needs to be more than 2 characters.' : ''),
    () => resultOf('fNameError', isSame(fName, lName) ? 'Please Enter Full Name' : ''),
    () => dobValidator(dob),
    () => resultOf('genderError', isEmpty(gender) ? 'Please select your gender.' : ''),
  );
}
