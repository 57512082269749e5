import { dayInIndia, formatDate, parseDate } from '../../../core/helpers/dates';
import { getMoney } from '../../../ui/money/getMoney';
import { THEME } from '../../../ui/theme/THEME';
import { type BilledSummary, minimumDueOf } from '../../cardBill/lastBill';
import type { Mandate, MandateEntry } from './Mandate';

interface DueText {
  /** Date of the debit, or "" if AutoPay doesn't debit the bill. */
  date: string;
  color: string;
  billRunDay: string;
  text: string;
}

const nothing: DueText = { date: '', color: '', billRunDay: '', text: '' };
const openBills: readonly unknown[] = ['GENERATED', 'PARTIALLY_PAID'];
/** Mandate statuses in which AutoPay debits bills. A mandate that is paused or not registered yet debits nothing. */
const debiting: readonly unknown[] = ['active', 'expiring'];
const ENDS_BEFORE = 'Your Auto-Pay ends before it can pay this bill. Please pay this bill yourself.';
const aboveLimit = (limit?: number) =>
  `Your bill is above your Auto-Pay limit of ${getMoney(limit)}. Please pay it yourself.`;

/** Returns `text` in red, for a bill that AutoPay can't pay. */
const payHere = (text: string): DueText => ({ ...nothing, color: THEME.state_failed, text });

const dayIn = (text = '') => parseDate(text.slice(0, 10), 'YYYY-MM-DD');

function dayAfter(day: Date, days = 0): Date {
  const later = new Date(day);
  later.setDate(later.getDate() + days);
  return later;
}

/** Returns the amount that AutoPay debits for the bill, in rupees. Undefined if the amount is unknown. */
function debitedAmount({ debit_type }: Mandate, bill: BilledSummary): number | undefined {
  if (debit_type === 'TAD') return bill.remainingDue;
  return debit_type === 'MAD' && bill.mad !== undefined ? minimumDueOf(bill) : undefined;
}

/**
 * Describes the amount that AutoPay debits, for example "Total Due of ₹1200.5". Returns "" if nothing is left to debit.
 */
function whatIsDebited(mandate: Mandate, bill: BilledSummary): string {
  if (!bill.remainingDue) return '';
  const amount = debitedAmount(mandate, bill);
  if (amount === undefined) return 'Your bill';
  return amount > 0 ? `${mandate.debit_type === 'TAD' ? 'Total' : 'Minimum'} Due of ₹${amount}` : '';
}

/** Returns true if the bank will refuse the debit because the amount is above the mandate's limit. */
function isAboveLimit(mandate: Mandate, bill: BilledSummary): boolean {
  const { vpa, max_amount: limit = 0 } = mandate;
  return !vpa && limit > 0 && (debitedAmount(mandate, bill) ?? 0) > limit;
}

/**
 * Returns the text about AutoPay's debit of the current bill: when and how much it debits, when a failed debit is
 * retried, or why AutoPay can't pay the bill.
 */
export function getTheDate(entry: MandateEntry | undefined, bill: BilledSummary | undefined): DueText {
  const { cardholderRepaymentMandate: mandate, autopayRunDate: run } = entry ?? {};
  const dueDate = dayIn(run?.billing_dueDate);
  if (!mandate || !dueDate || !bill || !openBills.includes(bill.statementState)) return nothing;
  const what = whatIsDebited(mandate, bill);
  if (!what) return nothing;

  const status = mandate.status.toLowerCase();
  const end = dayIn(mandate.end_date);
  const write = (date: Date) => formatDate(date, 'DD MMM YY');
  const today = dayInIndia();
  const runDay = dayAfter(dueDate, run?.billRunDate);
  const retryDay = dayAfter(dueDate, run?.billRunRetryDate);
  const isRefused = isAboveLimit(mandate, bill);
  if (debiting.includes(status) && today < runDay) {
    if (end && runDay > end) return payHere(ENDS_BEFORE);
    if (isRefused) return payHere(aboveLimit(mandate.max_amount));
    const date = write(runDay);
    return { ...nothing, date, color: '#000000', text: `${what} will be deducted on ${date}` };
  }
  if (status !== 'failed' || today < runDay || (end && retryDay > end)) return nothing;
  // AutoPay retries a failed debit only once, so it won't debit this bill again.
  if (today > retryDay) return nothing;
  if (isRefused) return payHere(aboveLimit(mandate.max_amount));
  const date = write(retryDay);
  const billRunDay = write(runDay);
  return {
    date,
    billRunDay,
    color: THEME.state_failed,
    text: `Auto-debit was unsuccessful on ${billRunDay}.\n${what} will be deducted on ${date}.`,
  };
}
