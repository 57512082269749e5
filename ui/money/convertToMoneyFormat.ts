import { moneyParts } from './moneyParts';

interface MoneyFormat {
  /** Amount as a number. Any other value, even the text "500", results in "0.00". */
  amount: unknown;
  showDecimal?: boolean;
  showCurrencySymbol?: boolean;
}

/** Formats an amount like `getMoney`, but with the minus sign first: "-₹ 1,234.50". */
export function convertToMoneyFormat({
  amount,
  showDecimal = true,
  showCurrencySymbol = true,
}: MoneyFormat): string {
  if (typeof amount !== 'number' || !Number.isFinite(amount)) return showDecimal ? '0.00' : '0';
  const { minus, whole, paise } = moneyParts(amount);
  return `${minus}${showCurrencySymbol ? '₹ ' : ''}${whole}${showDecimal ? `.${paise}` : ''}`;
}
