import { groupIndian } from '../../core/helpers/money';

/** Amount from the backend: a number or a numeric text. Null, undefined and "" count as 0. */
export type Amount = number | string | null | undefined;

/**
 * Returns an amount as a number: 0 if the amount is missing, NaN if it isn't numeric. Commas between digits are
 * ignored: "12,34,567.5" → 1234567.5.
 */
export function readAmount(amount: Amount): number {
  if (typeof amount === 'number') return amount;
  if (!amount) return 0;
  // The type is checked at runtime, because the backend's data may contain any value.
  return typeof amount === 'string' ? Number.parseFloat(amount.replace(/(\d),(?=\d)/g, '$1')) : Number.NaN;
}

/** Splits an amount into minus sign, rupees and paise: -1234.5 → "-", "1,234" and "50". */
export function moneyParts(amount: number): { minus: '-' | ''; whole: string; paise: string } {
  const [whole, paise = '00'] = Math.abs(amount).toFixed(2).split('.');
  const isZero = Number(whole) === 0 && Number(paise) === 0;
  return { minus: amount < 0 && !isZero ? '-' : '', whole: groupIndian(whole), paise };
}
