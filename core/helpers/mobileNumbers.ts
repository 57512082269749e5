import { os } from '../../platform/os';

// People type numbers, paste them and pick them from their contacts: "+91 98765 43210", "098765-43210".

const getCleanInput = (text: string): string => text.replace(/\s/g, '').replaceAll('+91', '');
export const getCleanLoginNumber = (text: string): string => getCleanInput(text).replaceAll('-', '');

/** Of a number as contacts have it: without the country's code and what people write between. A short one stays short. */
export const lastTenDigits = (text: string): string => text.replace(/\D/g, '').slice(-10);

/** The ten digits of an Indian mobile number, or "". */
export function validateAndExtractMobileNumber(text: string): string {
  const number = getCleanInput(text);
  return /^[6-9]\d{9}$/.test(number) ? number : '';
}

/** For the field in which a number is being typed: ten digits of any kind, or "". */
export function validateAndExtractLoginMobileNumber(text: string): string {
  const clean = getCleanLoginNumber(text);
  // The 0 that people dial within the country; on iOS such a number stays as typed.
  const number = os.name === 'android' && clean.length > 10 ? clean.slice(1) : clean;
  return /^\d{10}$/.test(number) ? number : '';
}
