import { sumOf } from './bill';
import type { Person } from './person';
import { isSpend, type Transaction } from './transaction';

/**
 * Returns the purchases that the customer hasn't paid off, latest first. `owed` is the total amount that the customer
 * owes, in rupees. This amount belongs to the latest purchases, because payments pay off the oldest purchases first.
 */
export function owedPurchases({ transactions, emis }: Person, owed: number): Transaction[] {
  const refunded = new Set(transactions.map(({ originalTxnId }) => originalTxnId));
  const byMonth = new Set(emis.map(({ transactionId }) => transactionId));
  let later = 0;
  return transactions.filter((each) => {
    const { transactionId, amount, type, repayment, state } = each;
    if (byMonth.has(transactionId) || state === 'Reversed') return false;
    const isOwed = later < owed && amount <= owed && !refunded.has(transactionId);
    if (type === 'debit') later = sumOf(later, amount);
    else if (!repayment) later = sumOf(later, -amount);
    return isOwed && isSpend(each);
  });
}
