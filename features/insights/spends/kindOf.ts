import type { CardTransaction } from '../../../shared/transactions/CardTransaction';
import { isReversed } from '../../../shared/transactions/isReversed';

/** What rows tell apart, by the names that customers read. */
export const kinds = ['Spends', 'Refunds', 'Repayments'] as const;
export type Kind = (typeof kinds)[number];

/** What a transaction is to the customer's money. One that was taken back before the shop had it is nothing. */
export function kindOf(transaction: CardTransaction): Kind | undefined {
  const { type, repayment } = transaction;
  if (isReversed(transaction)) return undefined;
  // What is debited without a purchase, like an instalment, was spent before.
  if (repayment) return type === 'credit' ? 'Repayments' : undefined;
  return type === 'credit' ? 'Refunds' : 'Spends';
}
