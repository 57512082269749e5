export const isPhoneNumber = (text: string | null | undefined): text is string =>
  typeof text === 'string' && /^[6-9]\d{9}$/.test(text);

/**
 * Returns the error message for a typed phone number. Returns null if the number is valid or the field hasn't been used
 * yet.
 */
export function phoneError(typed: string | null): string | null {
  if (typed === null || isPhoneNumber(typed)) return null;
  return typed === '' ? 'Phone Number field cannot be empty' : 'Please enter the correct Phone Number';
}
