import type { CardTransaction } from '../../../shared/transactions/CardTransaction';
import { isReversed } from '../../../shared/transactions/isReversed';

/** Kinds of transactions, with the names that customers see. */
export const kinds = ['Spends', 'Refunds', 'Repayments'] as const;
export type Kind = (typeof kinds)[number];

/** Returns the kind of a transaction. Returns undefined for reversed transactions, which don't count. */
export function kindOf(transaction: CardTransaction): Kind | undefined {
  const { type, repayment } = transaction;
  if (isReversed(transaction)) return undefined;
  // Debits without a purchase, such as EMI payments, don't count, because the purchase was counted before.
  if (repayment) return type === 'credit' ? 'Repayments' : undefined;
  return type === 'credit' ? 'Refunds' : 'Spends';
}
