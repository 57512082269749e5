import { inFours, isText } from './texts';
import { type FieldResult, resultOf } from './ValidationResult';

const SEPARATOR = ' / ';
/** Masked start of the card number in the text field. The customer types the other digits. */
const MASKED_START = 'XXXX XXXX XX';

export function cardNumberValidator(text: string): FieldResult & { value: string } {
  const result = resultOf('cardNumberError', isText(text) ? '' : 'Please enter valid card');
  if (result.isError) return { ...result, value: text };
  return { ...result, value: text.length <= MASKED_START.length ? MASKED_START : inFours(text) };
}

export function expiryValidator(text: string): FieldResult {
  if (!isText(text)) return resultOf('expiryError', 'Please enter valid expiry details');
  const result = resultOf('expiryError', '');
  // If the customer has deleted the year, also removes the separator after the month.
  if (text.endsWith(SEPARATOR)) return { ...result, value: text.replace(SEPARATOR, '') };
  if (text.length <= 2) return { ...result, value: text };
  const digits = text.replace(/[\s/]/g, '');
  return { ...result, value: digits.slice(0, 2) + SEPARATOR + digits.slice(2) };
}

export function aadhaarValidator(text: string): FieldResult {
  if (!isText(text)) return resultOf('aadhaarError', 'Please enter valid aadhaar number');
  return { ...resultOf('aadhaarError', ''), value: inFours(text) };
}
