import { parseAmount } from '../../core/helpers/money';
import { getMoney } from '../../ui/money/getMoney';

/** A rent as somebody typed it, in rupees: no more than whole paise. NaN for everything else. */
export const readRent = (typed: string): number => (/\.\d{3,}/.test(typed) ? Number.NaN : parseAmount(typed));

interface RentBounds {
  minAmount?: number;
  rentLimit?: number;
  /** What the card can still pay. Where nobody knows it the backend decides. */
  available?: number;
}

/** Why a rent can't be paid, where that needs a word. */
export function rentErrorOf(amount: number, { minAmount, rentLimit, available }: RentBounds): string | null {
  if (minAmount !== undefined && amount < minAmount)
    return `Minimum eligible amt is ${getMoney(minAmount, true)}`;
  if (rentLimit !== undefined && amount > rentLimit)
    return `Max eligible amt is ${getMoney(rentLimit, true)}`;
  if (available !== undefined && amount > available)
    return 'Entered amount is greater than available balance';
  return null;
}
