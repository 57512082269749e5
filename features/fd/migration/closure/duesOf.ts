import { sumRupees } from '../../../../core/helpers/money';
import type { MigrationBalance } from './MigrationApi';

/** Returns the outstanding amount of the old card including EMIs, or undefined if it is unknown. */
const debtOf = ({ outstanding, emiOutstanding = 0 }: MigrationBalance): number | undefined =>
  outstanding === undefined ? undefined : sumRupees([outstanding, emiOutstanding]);

/**
 * Returns the amount to pay before the old card can be closed: the part that its FD doesn't cover. Undefined if the
 * outstanding amount is unknown.
 */
export function duesOf(balance: MigrationBalance): number | undefined {
  const debt = debtOf(balance);
  if (debt === undefined) return undefined;
  const uncovered = sumRupees([debt, -(balance.fdAmount ?? 0)]);
  // If the backend requires a payment although the FD covers everything, the whole outstanding amount must be paid.
  return uncovered > 0 ? uncovered : debt;
}

/** Returns true if the outstanding amount is lower than the page shows, or if no payment is required any more. */
export function areDuesLower(shown: MigrationBalance, now: MigrationBalance): boolean {
  const [before, left] = [debtOf(shown), debtOf(now)];
  return !now.repaymentRequired || (before !== undefined && left !== undefined && left < before);
}
