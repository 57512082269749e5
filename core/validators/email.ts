/*
 * Checks one email address, or an address and its repetition, and reports each error under
 * `emailError`. Both addresses must be valid on their own before they are compared.
 */
import { isFilled, isSame } from './texts';
import { type FieldResult, firstErrorOf, resultOf } from './ValidationResult';

// This pattern has no nested quantifiers, so that a long invalid text can't freeze the app.
const EMAIL = /^[\w.-]+@(?!\.|.*\.\.)[a-zA-Z0-9.-]+\.[a-zA-Z0-9]{2,}$/;

export function isValidEmail(email: unknown): FieldResult {
  if (!isFilled(email)) return resultOf('emailError', 'Email ID is compulsory');
  // The text is tested untrimmed, so a space before or after the address is an error.
  const errMsg = EMAIL.test(email) ? null : 'Email ID is incorrect. Please recheck your Email ID';
  return resultOf('emailError', errMsg);
}

export function checkEmailValidation({ email, reEmail }: { email?: string; reEmail?: string }): FieldResult {
  const areSame = isSame(email, reEmail);
  return firstErrorOf(
    () => isValidEmail(email),
    () => isValidEmail(reEmail),
    () => resultOf('emailError', areSame ? null : 'Kindly ensure new Email and confirm Email are same.'),
  );
}
