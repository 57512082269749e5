import { sumRupees } from '../../../../core/helpers/money';
import type { MigrationBalance } from './MigrationApi';

/** All that is owed on the old card. Undefined where it isn't known. */
const debtOf = ({ outstanding, emiOutstanding = 0 }: MigrationBalance): number | undefined =>
  outstanding === undefined ? undefined : sumRupees([outstanding, emiOutstanding]);

/** What is to be paid before the old card closes: what its deposit doesn't cover. Undefined where it isn't known. */
export function duesOf(balance: MigrationBalance): number | undefined {
  const debt = debtOf(balance);
  if (debt === undefined) return undefined;
  const uncovered = sumRupees([debt, -(balance.fdAmount ?? 0)]);
  // Where the backend asks for a payment all the same, it doesn't count on the deposit.
  return uncovered > 0 ? uncovered : debt;
}

/** Whether something was paid since the page has shown what is owed, or the backend asks for nothing any more. */
export function areDuesLower(shown: MigrationBalance, now: MigrationBalance): boolean {
  const [before, left] = [debtOf(shown), debtOf(now)];
  return !now.repaymentRequired || (before !== undefined && left !== undefined && left < before);
}
