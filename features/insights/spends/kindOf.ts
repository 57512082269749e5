import type { CardTransaction } from '../../../shared/transactions/CardTransaction';
import { isReversed } from '../../../shared/transactions/isReversed';

/** Kinds of card transactions. Customers see these names. */
export const kinds = ['Spends', 'Refunds', 'Repayments'] as const;
export type Kind = (typeof kinds)[number];

/**
 * Returns whether a transaction is a spend, a refund or a repayment. Returns undefined for transactions that don't
 * count, such as reversed ones.
 */
export function kindOf(transaction: CardTransaction): Kind | undefined {
  const { type, repayment, category } = transaction;
  if (isReversed(transaction)) return undefined;
  // An EMI payment doesn't count as a spend, because the purchase itself has already been counted. The credit of a
  // conversion to EMIs doesn't count as a repayment, because the customer hasn't paid anything yet.
  if (repayment) return type === 'credit' && category !== 'EMI' ? 'Repayments' : undefined;
  return type === 'credit' ? 'Refunds' : 'Spends';
}
