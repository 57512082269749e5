import { getMoney } from '../../../ui/money/getMoney';

/** An amount of any currency, without its sign. A rupee is less than a hundredth of some. */
export const worthText = (amount: number): string =>
  amount < 1 ? amount.toFixed(4) : getMoney(amount, false, true);
