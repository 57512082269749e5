export const isPhoneNumber = (text: string | null | undefined): text is string =>
  typeof text === 'string' && /^[6-9]\d{9}$/.test(text);

/** What is wrong with a number that is being typed; nothing is before it was begun. */
export function phoneError(typed: string | null): string | null {
  if (typed === null || isPhoneNumber(typed)) return null;
  return typed === '' ? 'Phone Number field cannot be empty' : 'Please enter the correct Phone Number';
}
