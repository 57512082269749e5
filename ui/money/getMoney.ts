import { type Amount, moneyParts, readAmount } from './moneyParts';

/** "₹ 2,50,000.00" for labels and messages. */
export function getMoney(amount: Amount, wholeRupees = false, hideSign = false): string {
  const sign = hideSign ? '' : '₹ ';
  const rupees = readAmount(amount);
  if (!Number.isFinite(rupees)) return `${sign}–`;
  const { minus, whole, paise } = moneyParts(rupees);
  return `${sign}${minus}${whole}${wholeRupees ? '' : `.${paise}`}`;
}

/** "₹ 250", "₹ 250.50": without paise where there are none. */
export const shortMoney = (rupees: number): string => getMoney(rupees, Number.isInteger(rupees));
