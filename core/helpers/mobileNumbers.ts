// People type numbers, paste them and pick them from their contacts: "+91 98765 43210", "098765-43210".

export const getCleanLoginNumber = (text: string): string => text.replace(/[\s-]/g, '').replaceAll('+91', '');

/**
 * The ten digits of an Indian mobile number, however it was typed or pasted. Undefined for anything else: cut to ten
 * digits it would be a stranger's.
 */
export function typedNumber(text: string): string | undefined {
  const digits = text.replace(/\D/g, '');
  return /^(?:91|0)?([6-9]\d{9})$/.exec(digits)?.[1];
}

/**
 * Of a number as contacts have it: without our country's code and what people write between. A short one stays short,
 * and one from abroad whole.
 */
export function lastTenDigits(text: string): string {
  const digits = text.replace(/\D/g, '');
  const isFromAbroad = text.trim().startsWith('+') && !digits.startsWith('91');
  return isFromAbroad ? digits : digits.slice(-10);
}
