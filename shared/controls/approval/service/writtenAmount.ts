import { getMoney } from '../../../../ui/money/getMoney';
import type { Transaction } from './Transaction';

/** Formats the amount of a purchase with its currency: "₹ 1,234.50" or "USD 40.00". */
export const writtenAmount = ({ amount, currency = 'INR' }: Partial<Transaction>): string =>
  currency === 'INR' ? getMoney(amount) : `${currency} ${getMoney(amount, false, true)}`;
