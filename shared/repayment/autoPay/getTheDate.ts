import { formatDate, parseDate } from '../../../core/helpers/dates';
import type { AutoPayRunDate } from '../AutoPayState';

interface DueText {
  date: string;
  color: string;
  billRunDay: string;
  text: string;
}

const nothing: DueText = { date: '', color: '', billRunDay: '', text: '' };
const openBills: readonly unknown[] = ['GENERATED', 'PARTIALLY_PAID'];

function dayAfter(day: Date, days: number): Date {
  const later = new Date(day);
  later.setDate(later.getDate() + days);
  return later;
}

/** When the bill is debited next, or that it failed and is tried again; empty where there is nothing to say. */
export function getTheDate(
  { billing_dueDate = '', billRunDate = 0, billRunRetryDate = 0 }: AutoPayRunDate,
  statementState: string | undefined,
  autoPayStatus: string,
  totalDue: number | undefined,
): DueText {
  const dueDate = parseDate(billing_dueDate.slice(0, 10), 'YYYY-MM-DD');
  if (!dueDate || totalDue === undefined || !openBills.includes(statementState)) return nothing;
  const write = (date: Date) => formatDate(date, 'DD MMM YY');
  const due = (day: string) => `Total Due of ₹${totalDue} will be deduced on ${day}`;
  const runDay = dayAfter(dueDate, billRunDate);
  const billRunDay = write(runDay);
  if (new Date() <= runDay) return { ...nothing, date: billRunDay, color: '#000000', text: due(billRunDay) };
  if (autoPayStatus !== 'failed') return nothing;
  const date = write(dayAfter(dueDate, billRunRetryDate));
  return {
    date,
    billRunDay,
    color: '#f06464',
    text: `Auto-debit was unsuccessful on ${billRunDay}.\n${due(date)}.`,
  };
}
