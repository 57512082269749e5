import { getMoney } from '../../../ui/money/getMoney';

/**
 * Formats a converted amount without a currency symbol. Amounts below 1 have four decimals, because one rupee is worth
 * less than 0.01 in some currencies.
 */
export const worthText = (amount: number): string =>
  amount < 1 ? amount.toFixed(4) : getMoney(amount, false, true);
