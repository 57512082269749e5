import { sumRupees } from '../../../../core/helpers/money';
import type { MigrationBalance } from './MigrationApi';

/** Returns what the customer owes on their old credit card, including EMIs. Undefined if the amount is unknown. */
const debtOf = ({ outstanding, emiOutstanding = 0 }: MigrationBalance): number | undefined =>
  outstanding === undefined ? undefined : sumRupees([outstanding, emiOutstanding]);

/**
 * Returns the amount that the customer must pay before their old credit card can be closed. Usually, this is the part
 * of the debt that the card's FD doesn't cover. Undefined if the debt is unknown.
 */
export function duesOf(balance: MigrationBalance): number | undefined {
  const debt = debtOf(balance);
  if (debt === undefined) return undefined;
  const uncovered = sumRupees([debt, -(balance.fdAmount ?? 0)]);
  // If the backend requires a payment although the FD covers the debt, the customer must pay the whole debt.
  return uncovered > 0 ? uncovered : debt;
}

/** Returns true if the customer now owes less than the page shows, or if no payment is required any more. */
export function areDuesLower(shown: MigrationBalance, now: MigrationBalance): boolean {
  const [before, left] = [debtOf(shown), debtOf(now)];
  return !now.repaymentRequired || (before !== undefined && left !== undefined && left < before);
}
