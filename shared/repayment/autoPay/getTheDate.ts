import { dayInIndia, formatDate, parseDate } from '../../../core/helpers/dates';
import { THEME } from '../../../ui/theme/THEME';
import { type BilledSummary, minimumDueOf } from '../lastBill';
import type { MandateEntry } from './Mandate';

interface DueText {
  /** When the bill is debited; empty where it isn't. */
  date: string;
  color: string;
  billRunDay: string;
  text: string;
}

const nothing: DueText = { date: '', color: '', billRunDay: '', text: '' };
const openBills: readonly unknown[] = ['GENERATED', 'PARTIALLY_PAID'];
/** A paused mandate debits nothing, nor does one that the bank doesn't have yet. */
const debiting: readonly unknown[] = ['active', 'expiring'];
const ENDS_BEFORE = 'Auto-Pay ends before it would pay this bill. Please pay it here.';

const dayIn = (text = '') => parseDate(text.slice(0, 10), 'YYYY-MM-DD');

function dayAfter(day: Date, days = 0): Date {
  const later = new Date(day);
  later.setDate(later.getDate() + days);
  return later;
}

/** What the mandate debits of a bill, in words; empty where nothing is left of it. */
function whatIsDebited(debitType: unknown, bill: BilledSummary): string {
  const { mad, remainingDue } = bill;
  if (!remainingDue) return '';
  if (debitType === 'TAD') return `Total Due of ₹${remainingDue}`;
  if (debitType !== 'MAD' || mad === undefined) return 'Your bill';
  const left = minimumDueOf(bill);
  return left > 0 ? `Minimum Due of ₹${left}` : '';
}

/** When the mandate debits the open bill, and how much of it, or that it failed and is tried again. */
export function getTheDate(entry: MandateEntry | undefined, bill: BilledSummary | undefined): DueText {
  const { cardholderRepaymentMandate: mandate, autopayRunDate: run } = entry ?? {};
  const dueDate = dayIn(run?.billing_dueDate);
  if (!mandate || !dueDate || !bill || !openBills.includes(bill.statementState)) return nothing;
  const what = whatIsDebited(mandate.debit_type, bill);
  if (!what) return nothing;

  const status = mandate.status.toLowerCase();
  const end = dayIn(mandate.end_date);
  const write = (date: Date) => formatDate(date, 'DD MMM YY');
  const today = dayInIndia();
  const runDay = dayAfter(dueDate, run?.billRunDate);
  const retryDay = dayAfter(dueDate, run?.billRunRetryDate);
  if (debiting.includes(status) && today < runDay) {
    if (end && runDay > end) return { ...nothing, color: THEME.state_failed, text: ENDS_BEFORE };
    const date = write(runDay);
    return { ...nothing, date, color: '#000000', text: `${what} will be deduced on ${date}` };
  }
  if (status !== 'failed' || today < runDay || (end && retryDay > end)) return nothing;
  // The second try has failed, too: nothing pays this bill by itself any more.
  if (today > retryDay) return nothing;
  const date = write(retryDay);
  const billRunDay = write(runDay);
  return {
    date,
    billRunDay,
    color: THEME.state_failed,
    text: `Auto-debit was unsuccessful on ${billRunDay}.\n${what} will be deduced on ${date}.`,
  };
}
