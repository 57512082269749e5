import { numberAt, stringAt } from './lookups';

/** Adds commas to a whole number in the Indian format: "1234567" → "12,34,567". */
export function groupIndian(wholeDigits: string): string {
  return wholeDigits.replace(/\B(?=(\d\d)*\d{3}$)/g, ',');
}

/**
 * Formats a number with Indian commas: "1,00,000.5". If `decimals` is 2, the result has two decimals: "1,00,000.00".
 */
export function numberWithCommas(value: number | string, decimals?: 2): string {
  const written = decimals === 2 ? Number(value).toFixed(2) : String(value);
  return written.replace(/\d+/, groupIndian);
}

/**
 * Formats the whole rupees of an amount with Indian commas, without "₹". Returns an empty string if the value isn't a
 * number.
 */
export function changeToIndianCommaCurrency(value: number | string): string {
  const whole = Math.trunc(Number(value));
  return Number.isFinite(whole) ? groupIndian(String(whole)) : '';
}

/** Returns the digits before the decimal point, for fields that accept only whole rupees. */
export const wholeRupeesOf = (typed: string): string => typed.split('.')[0].replace(/\D/g, '');

/**
 * Returns true if the customer has changed a text field in the middle instead of at the end. Don't reformat the text
 * then, because new commas would move the cursor to the end and the next digit would be inserted there.
 */
export const isChangedWithin = (typed: string, before: string): boolean =>
  !typed.startsWith(before) && !before.startsWith(typed);

/**
 * Formats an amount while the customer types it: "1,00,000.5". A decimal point at the end stays, so that the next
 * digits become paise.
 */
export function formatAmountInput(typed: string, before: string): string {
  if (isChangedWithin(typed, before)) return typed;
  return typed
    .replace(/[^\d.]/g, '')
    .replace(/^0+(?=\d)/, '')
    .replace(/^\d+/, groupIndian);
}

/** Like `formatAmountInput`, with the currency sign: "₹ 1,00,000". */
export function handleAmountWithCommasAndCurrency(typed: string, before: string): string {
  const text = formatAmountInput(typed, before);
  return text === '' || text.startsWith('₹') ? text : `₹ ${text}`;
}

/** Parses a typed amount, such as "1,00,000" or "1240.50". Returns NaN for any other text. */
export function parseAmount(typed: string): number {
  const text = typed.replace(/[,\s]/g, '');
  return /^(\d+\.?\d*|\.\d+)$/.test(text) ? Number(text) : Number.NaN;
}

/** Adds amounts in rupees. The sum is calculated in paise to avoid rounding errors. Undefined amounts count as 0. */
export const sumRupees = (amounts: readonly (number | undefined)[]): number =>
  amounts.reduce<number>((sum, amount = 0) => sum + Math.round(amount * 100), 0) / 100;

/**
 * Reads an amount or another number from untyped data. Unlike `numberAt`, also accepts numbers that the backend sends as
 * a string, such as "1,240.50".
 */
export function amountAt(path: string, record: unknown): number | undefined {
  const amount = numberAt(path, record) ?? parseAmount(stringAt(path, record) ?? '');
  return Number.isFinite(amount) ? amount : undefined;
}
