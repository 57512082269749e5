import { moneyParts } from './moneyParts';

interface MoneyFormat {
  /** Only a number is an amount here: a text gives "0.00". */
  amount: unknown;
  showDecimal?: boolean;
  showCurrencySymbol?: boolean;
}

/** Like `getMoney`, but with the minus before the sign: "-₹ 1,234.50". */
export function convertToMoneyFormat({
  amount,
  showDecimal = true,
  showCurrencySymbol = true,
}: MoneyFormat): string {
  if (typeof amount !== 'number' || !Number.isFinite(amount)) return showDecimal ? '0.00' : '0';
  const { minus, whole, paise } = moneyParts(amount);
  return `${minus}${showCurrencySymbol ? '₹ ' : ''}${whole}${showDecimal ? `.${paise}` : ''}`;
}
