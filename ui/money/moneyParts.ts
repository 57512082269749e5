import { groupIndian } from '../../core/helpers/money';

/** As records hold it: a number, a numeric text, or nothing, which counts as 0. */
export type Amount = number | string | null | undefined;

/** NaN for what is no number. Groups that a text already has don't end the number. */
export function readAmount(amount: Amount): number {
  if (typeof amount === 'number') return amount;
  if (!amount) return 0;
  // Amounts come from outside, where a record may hold anything.
  return typeof amount === 'string' ? Number.parseFloat(amount.replace(/(\d),(?=\d)/g, '$1')) : Number.NaN;
}

/** The amount to the paisa, in the parts it is written in: -1234.5 is "-", "1,234" and "50". */
export function moneyParts(amount: number): { minus: '-' | ''; whole: string; paise: string } {
  const [whole, paise = '00'] = Math.abs(amount).toFixed(2).split('.');
  const isZero = Number(whole) === 0 && Number(paise) === 0;
  return { minus: amount < 0 && !isZero ? '-' : '', whole: groupIndian(whole), paise };
}
