// People type numbers, paste them and pick them from their contacts: "+91 98765 43210", "098765-43210".

export const getCleanLoginNumber = (text: string): string => text.replace(/[\s-]/g, '').replaceAll('+91', '');

/** The digits, and before them the plus of a country's code, for which many write 00. */
const dialled = (text: string): string => text.replace(/[^\d+]/g, '').replace(/^00/, '+');

/**
 * The ten digits of an Indian mobile number, however it was typed or pasted. Undefined for anything else: cut to ten
 * digits it would be a stranger's.
 */
export function parseMobileNumber(text: string): string | undefined {
  return /^(?:\+?91|0)?([6-9]\d{9})$/.exec(dialled(text))?.[1];
}

/**
 * Of a number as contacts have it: without our country's code and what people write between. A short one stays short,
 * and one from abroad whole, with its plus: without it some would be an Indian one.
 */
export function lastTenDigits(text: string): string {
  const number = dialled(text);
  const isFromAbroad = /^\+(?!91)\d/.test(number);
  return isFromAbroad ? number : number.replace(/\D/g, '').slice(-10);
}
