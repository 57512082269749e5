import { getMoney } from '../../../../ui/money/getMoney';
import type { Transaction } from './Transaction';

/** "₹ 1,234.50", "USD 40.00". */
export const writtenAmount = ({ amount, currency = 'INR' }: Partial<Transaction>): string =>
  currency === 'INR' ? getMoney(amount) : `${currency} ${getMoney(amount, false, true)}`;
