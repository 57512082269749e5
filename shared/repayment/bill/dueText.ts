/*
 * Words when a bill is due, with a fallback without a date for bills that have no due date.
 */
import { formatDateToDayOfMonthAndMonthName } from '../../../core/helpers/dates';
import type { BilledSummary } from '../../cardBill/lastBill';

export function dueText({ statementState, dueDate: day }: BilledSummary): string {
  // `monthValue` counts from 1 but `Date` from 0, so June, 6, is passed as 5.
  const date =
    day && formatDateToDayOfMonthAndMonthName(new Date(day.year, day.monthValue - 1, day.dayOfMonth));
  if (statementState === 'OVERDUE') return date ? `Overdue since ${date}` : 'Overdue';
  return date ? `Pay by ${date}` : 'Amount to pay';
}
