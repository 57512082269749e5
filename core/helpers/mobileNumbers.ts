// Removes spaces, dashes and the country code +91 from a typed or pasted number, such as "+91 98765 43210".

export const getCleanLoginNumber = (text: string): string => text.replace(/[\s-]/g, '').replaceAll('+91', '');

/** Returns the digits of a phone number, with "+" before a country code. A leading "00" becomes "+". */
const dialled = (text: string): string => text.replace(/[^\d+]/g, '').replace(/^00/, '+');

/**
 * Parses an Indian mobile number that was typed or pasted, and returns its ten digits. Returns undefined for any other
 * number. Don't cut other numbers to ten digits, because the result could belong to a stranger.
 */
export function parseMobileNumber(text: string): string | undefined {
  return /^(?:\+?91|0)?([6-9]\d{9})$/.exec(dialled(text))?.[1];
}

/**
 * Cleans a phone number from the contacts: removes spaces, dashes and the country code +91. Foreign numbers keep their
 * "+" and country code, because they could look like Indian numbers without it.
 */
export function lastTenDigits(text: string): string {
  const number = dialled(text);
  const isFromAbroad = /^\+(?!91)\d/.test(number);
  return isFromAbroad ? number : number.replace(/\D/g, '').slice(-10);
}
