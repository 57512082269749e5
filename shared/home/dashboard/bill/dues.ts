import { daysLeftFromCurrentDate } from '../../../../core/helpers/dates';
import { dateOf, dayAndMonth } from '../../../../core/helpers/dayRecords';
import { sumRupees } from '../../../../core/helpers/money';
import { getMoney } from '../../../../ui/money/getMoney';
import { type BilledSummary, dueOf, minimumDueOf } from '../../../cardBill/lastBill';
import type { BillBadge } from './BillCard';

/** Returns a badge with the bill's due date. The badge changes its colour three days before the due date. */
export function dueBadge({ statementState, dueDate }: BilledSummary): BillBadge | undefined {
  const date = dateOf(dueDate);
  const day = date && dayAndMonth(date);
  if (statementState === 'OVERDUE') return { text: day ? `Overdue since ${day}` : 'Overdue', tone: 'late' };
  if (!date) return;
  const days = daysLeftFromCurrentDate(date);
  if (days < 0) return { text: `Was due on ${day}`, tone: 'soon' };
  const written = days === 0 ? 'today' : days === 1 ? 'tomorrow' : day;
  return { text: `Due ${written}`, tone: days <= 3 ? 'soon' : 'plain' };
}

/** Returns the title for the amount that is left to pay. Payments, refunds and EMIs lower this amount. */
export const dueTitle = (bill: BilledSummary): string =>
  dueOf(bill) === bill.tad ? 'Total amount due' : 'Remaining amount due';

/**
 * Returns two lines of text: the remaining minimum amount due, and how much of the bill the customer has already paid.
 */
export function progressText(bill: BilledSummary): string {
  const { repayments = 0, tad } = bill;
  const left = minimumDueOf(bill);
  const minimum = left > 0 ? `Minimum amount due ${getMoney(left)}` : '';
  // Leaves out the bill's amount if refunds or EMIs have also lowered the rest, because the amounts wouldn't add up.
  const whole = sumRupees([repayments, dueOf(bill)]) === tad ? ` of ${getMoney(tad)}` : '';
  const paid = repayments > 0 ? `You’ve paid ${getMoney(repayments)}${whole}` : '';
  return [minimum, paid].filter(Boolean).join('\n');
}

/** Texts for customers who have no bill to pay, by `statementState`. */
export const withoutBill: Readonly<Record<string, string>> = {
  NOT_GENERATED: 'You’ll get your first bill on your next bill date.',
  GENERATED_NO_SPENDS: 'You spent nothing last month, so you have no bill.',
  GENERATED_NO_DUES: 'You have nothing to pay for your last bill.',
};
