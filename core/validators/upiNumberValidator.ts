/*
 * Checks a UPI number against a chain of rules, where the first broken rule gives the message. The
 * format rule comes first, so the later rules can rely on 8 or 9 digits.
 */
import type { ValidationResult } from './ValidationResult';

/** Returns true if each digit is the previous digit plus 1 ("ASC") or minus 1 ("DESC"). 0 doesn't follow 9. */
function checkOrder(digits: string, order: 'ASC' | 'DESC'): boolean {
  const step = order === 'ASC' ? 1 : -1;
  // The first digit has no predecessor, so it passes. In "987654321" each difference is -1, which
  // fits "DESC".
  return [...digits].every(
    (digit, index) => index === 0 || Number(digit) - Number(digits[index - 1]) === step,
  );
}

function errorOf(digits: string): string | null {
  if (!/^\d{8,9}$/.test(digits)) return 'Please enter 8-9 digits';
  if (digits.startsWith('0')) return 'Please do not start with 0';
  // Has to stay before the next rule, which "77777777" also breaks, or the customer would get the
  // message about the last 3 digits.
  if (/^(\d)\1*$/.test(digits)) return 'Please do not enter same digits';
  if (/(\d)\1\1$/.test(digits)) return 'Please do not enter same last 3 digits';
  if (checkOrder(digits, 'ASC') || checkOrder(digits, 'DESC')) {
    return 'Please do not enter digits in ascending or descending order';
  }
  return null;
}

export function upiNumberValidator(text: string): ValidationResult {
  const errMsg = errorOf(text);
  return { isError: errMsg !== null, errMsg, value: text };
}
