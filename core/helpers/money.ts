import { numberAt, stringAt } from './lookups';

/** Groups whole digits the Indian way: "1234567" → "12,34,567". */
export function groupIndian(wholeDigits: string): string {
  return wholeDigits.replace(/\B(?=(\d\d)*\d{3}$)/g, ',');
}

/** A number as it is written, its whole part grouped; with 2 it has two decimals: "1,00,000.00". */
export function numberWithCommas(value: number | string, decimals?: 2): string {
  const written = decimals === 2 ? Number(value).toFixed(2) : String(value);
  return written.replace(/\d+/, groupIndian);
}

/** The whole rupees of an amount, grouped; the caller puts "₹ " before it. Empty for what is no number. */
export function changeToIndianCommaCurrency(value: number | string): string {
  const whole = Math.trunc(Number(value));
  return Number.isFinite(whole) ? groupIndian(String(whole)) : '';
}

/** The whole rupees of all that stands in a field; what is behind the point are paise. */
export const wholeRupeesOf = (typed: string): string => typed.split('.')[0].replace(/\D/g, '');

/**
 * Whether a field was changed elsewhere than at its end. Such a text stands as it was typed: new commas would move the
 * cursor to the end, where the next digit means another amount.
 */
export const isChangedWithin = (typed: string, before: string): boolean =>
  !typed.startsWith(before) && !before.startsWith(typed);

/**
 * What a field that groups its amount shows after a change: "1,00,000.5". The point stays, for without it the next
 * zeros would be rupees.
 */
export function formatAmountInput(typed: string, before: string): string {
  if (isChangedWithin(typed, before)) return typed;
  return typed
    .replace(/[^\d.]/g, '')
    .replace(/^0+(?=\d)/, '')
    .replace(/^\d+/, groupIndian);
}

/** The same with the currency's sign: "₹ 1,00,000". */
export function handleAmountWithCommasAndCurrency(typed: string, before: string): string {
  const text = formatAmountInput(typed, before);
  return text === '' || text.startsWith('₹') ? text : `₹ ${text}`;
}

/** An amount as somebody typed it: "1,00,000" and "1240.50" are numbers, everything else is NaN. */
export function parseAmount(typed: string): number {
  const text = typed.replace(/[,\s]/g, '');
  return /^(\d+\.?\d*|\.\d+)$/.test(text) ? Number(text) : Number.NaN;
}

/** Adds amounts in rupees, in whole paise: sums of fractions drift. One that isn't known adds nothing. */
export const sumRupees = (amounts: readonly (number | undefined)[]): number =>
  amounts.reduce<number>((sum, amount = 0) => sum + Math.round(amount * 100), 0) / 100;

/** An amount of a loose record, which may write it as a number or as text. */
export function amountAt(path: string, record: unknown): number | undefined {
  const amount = numberAt(path, record) ?? parseAmount(stringAt(path, record) ?? '');
  return Number.isFinite(amount) ? amount : undefined;
}
