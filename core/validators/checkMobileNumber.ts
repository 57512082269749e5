/*
 * Parses both numbers before comparing them, so `other` may be text or a number.
 */
import { type FieldResult, resultOf } from './ValidationResult';

/** Validates a mobile number. The number must differ from `other`. */
export function checkMobileNumber(
  { mobileNumber = '' }: { mobileNumber?: string },
  other?: string | number | null,
): FieldResult {
  const number = Number.parseInt(mobileNumber, 10);
  // A missing or empty `other` parses to NaN, which equals nothing, so the format check below
  // decides.
  if (number === Number.parseInt(String(other), 10)) {
    return resultOf('mobileNumberError', 'Please enter a different mobile number');
  }
  // The length is taken from the typed text, because `parseInt` drops what follows the digits, as
  // in "9876543210x".
  const isValid = /^[6-9]\d{9}$/.test(String(number)) && mobileNumber.length === 10;
  return resultOf('mobileNumberError', isValid ? null : 'Please enter valid mobile number');
}
