import { type BillLastStatus, minimumDueOf } from '../../../shared/cardBill/lastBill';

export interface BillAmount {
  id: 'MAD' | 'RAD' | 'CO';
  title: string;
  amount: number;
  /** True if the amount stays hidden until the customer shows more options. */
  isExtra?: boolean;
}

const paidStates = ['GENERATED', 'FULLY_PAID', 'GENERATED_FULLY_PAID'];

/**
 * Returns the amounts that the customer can choose for a bill, starting with the minimum. Amounts of ₹ 0 are left out.
 */
export function billAmountsOf(bill: BillLastStatus, isMinimumOnly = false): BillAmount[] {
  const { billedSummary = {} } = bill;
  const { mad, repayments, remainingDue, tad, statementState = '' } = billedSummary;
  const outstanding = bill.latestCurrentOutstanding?.totalBalance ?? 0;
  const isMinimumKnown = mad !== undefined && repayments !== undefined && remainingDue !== undefined;
  const minimum: BillAmount = {
    id: 'MAD',
    title: 'Minimum\nAmount Due',
    amount: isMinimumKnown ? minimumDueOf(billedSummary) : 0,
  };
  const rest: BillAmount = {
    id: 'RAD',
    title: tad === remainingDue ? 'Total\nAmount Due' : 'Remaining\nAmount Due',
    amount: remainingDue ?? 0,
  };
  const everything: BillAmount = {
    id: 'CO',
    title: 'Current\nOutstanding',
    amount: outstanding,
    isExtra: bill.cardHolderStatus?.status === 'TRANSACTOR' && paidStates.includes(statementState),
  };
  return (isMinimumOnly ? [minimum] : [minimum, rest, everything]).filter(({ amount }) => amount > 0);
}
