import { type Amount, moneyParts, readAmount } from './moneyParts';

/** Formats an amount in rupees: 250000 → "₹ 2,50,000.00". `wholeRupees` removes the paise without rounding. */
export function getMoney(amount: Amount, wholeRupees = false, hideSign = false): string {
  const sign = hideSign ? '' : '₹ ';
  const rupees = readAmount(amount);
  if (!Number.isFinite(rupees)) return `${sign}–`;
  const { minus, whole, paise } = moneyParts(rupees);
  return `${sign}${minus}${whole}${wholeRupees ? '' : `.${paise}`}`;
}

/** Formats an amount without paise if they are 0: "₹ 250", but "₹ 250.50". */
export const shortMoney = (rupees: number, hideSign = false): string =>
  getMoney(rupees, Number.isInteger(rupees), hideSign);
