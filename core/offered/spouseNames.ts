/*
 * Validates a spouse's first and last name and returns a result for an error key, with an empty
 * message if the name is valid. `spouseFullName` runs both single checks and looks at the joint
 * length only if neither fails.
 */
import { isAlphabets, isFilled, isSame, isText, trimmedLength } from '../validators/texts';
import { type FieldResult, firstErrorOf, resultOf } from '../validators/ValidationResult';

export function spouseFirstNameValidator(first: unknown, last: unknown): FieldResult {
  const resultWith = (errMsg: string) => resultOf('sFirstNameError', errMsg);
  if (!isFilled(first)) return resultWith('Please enter spouse first name.');
  if (!isAlphabets(first)) return resultWith('Spouse name cannot contain special characters.');
  if (isSame(first, last)) return resultWith('Spouse first and last name cannot be the same.');
  return resultWith('');
}

export function spouseLastNameValidator(first: unknown, last: unknown): FieldResult {
  if (isText(last) && !isAlphabets(last)) {
    return resultOf('sLastNameError', 'Spouse name cannot contain special characters.');
  }
  // In `spouseFullName` the first name's check has already compared the names, so this message
  // appears only when the last name is validated alone.
  if (isSame(first, last)) return resultOf('sFirstNameError', 'Please Enter Full Spouse Name');
  return resultOf('sLastNameError', '');
}

export function spouseFullName(first: unknown, last: unknown): FieldResult {
  const names = firstErrorOf(
    () => spouseFirstNameValidator(first, last),
    () => spouseLastNameValidator(first, last),
  );
  if (names.isError) return names;
  // The limit applies to both names together: 1 + 1 = 2 letters fail, 2 + 1 = 3 pass.
  const isShort = trimmedLength(first) + trimmedLength(last) <= 2;
  return resultOf('sFirstNameError', isShort ? 'Spouse full name needs to be more than 2 characters.' : '');
}
