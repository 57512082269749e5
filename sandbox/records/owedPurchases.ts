import { sumOf } from './bill';
import type { Person } from './person';
import { isSpend, type Transaction } from './transaction';

/**
 * The purchases for which a debt of `owed` rupees can still be, the latest first. Money for the card pays the oldest
 * ones first: they are paid off once no more is owed than what came after them.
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
