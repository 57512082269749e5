import { parseAmount } from '../../core/helpers/money';
import { getMoney } from '../../ui/money/getMoney';

/** Parses a typed rent in rupees. Returns NaN if the text is invalid or has more than two decimals. */
export const readRent = (typed: string): number => (/\.\d{3,}/.test(typed) ? Number.NaN : parseAmount(typed));

interface RentBounds {
  minAmount?: number;
  rentLimit?: number;
  /** Available balance of the card. If undefined, the backend checks the balance. */
  available?: number;
}

export function rentErrorOf(amount: number, { minAmount, rentLimit, available }: RentBounds): string | null {
  if (minAmount !== undefined && amount < minAmount)
    return `Minimum eligible amt is ${getMoney(minAmount, true)}`;
  if (rentLimit !== undefined && amount > rentLimit)
    return `Max eligible amt is ${getMoney(rentLimit, true)}`;
  if (available !== undefined && amount > available)
    return 'Entered amount is greater than available balance';
  return null;
}
