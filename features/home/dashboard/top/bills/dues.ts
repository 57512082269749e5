import { daysLeftFromCurrentDate } from '../../../../../core/helpers/dates';
import type { BilledSummary } from '../../../../../core/records/BILL_SUMMARY_DATA';
import { getMoney } from '../../../../../ui/getMoney';
import { writtenDay } from '../billDays';
import type { BillBadge } from './BillCard';

/** What is left of the bill, where it says so. */
export const dueOf = ({ remainingDue, tad }: BilledSummary) => remainingDue ?? tad;

/** By when the bill is due; from three days before, it stands out. */
export function dueBadge({ statementState, dueDate }: BilledSummary): BillBadge | undefined {
  const day = writtenDay(dueDate, false);
  if (statementState === 'OVERDUE') return { text: day ? `Overdue since ${day}` : 'Overdue', tone: 'late' };
  if (!dueDate || !day) return;
  const days = daysLeftFromCurrentDate(new Date(dueDate.year, dueDate.monthValue - 1, dueDate.dayOfMonth));
  if (days < 0) return { text: `Was due ${day}`, tone: 'soon' };
  const written = days === 0 ? 'today' : days === 1 ? 'tomorrow' : day;
  return { text: `Due ${written}`, tone: days <= 3 ? 'soon' : 'plain' };
}

/** "Minimum due ₹ 625.00", and what has come in so far. */
export function dueText({ mad, repayments, tad }: BilledSummary): string {
  const paid = repayments ? `${getMoney(repayments)} of ${getMoney(tad)} paid` : '';
  const minimum = mad ? `Minimum due ${getMoney(mad)}` : '';
  return [minimum, paid].filter(Boolean).join('\n');
}
