import { formatDate } from '../../core/helpers/dates';
import { getMoney } from '../../ui/money/getMoney';
import { dayRecord, daysAfter, daysFromNow, monthsAfter } from './dates';

export interface Bill {
  statementState:
    | 'NOT_GENERATED'
    | 'GENERATED'
    | 'PARTIALLY_PAID'
    | 'FULLY_PAID'
    | 'GENERATED_FULLY_PAID'
    | 'GENERATED_NO_SPENDS'
    | 'GENERATED_NO_DUES'
    | 'OVERDUE';
  /** Total amount due (TAD) and minimum amount due (MAD), in rupees. */
  tad: number;
  mad: number;
  /** Amount that the customer has paid for this bill in rupees, including payments with points. */
  repayments: number;
  /** Amount in rupees by which refunds, conversions to EMIs and waived dues have lowered this bill. */
  deducted: number;
  everB2: boolean;
  everNPA: boolean;
  /** Last day of the billing period. */
  billDate: string;
  dueDate: string;
  nextBillDate: string;
  /** True if the bill was converted to EMIs. */
  isInParts?: boolean;
  /** Part of this bill that the customer already owed on the previous bill, in rupees. */
  leftBefore?: number;
}

export interface EarlierBill {
  /** Total amount due, in rupees. */
  tad: number;
  /** Last day of the billing period. Undefined if the next billing period ended exactly a month later. */
  billDate?: string;
}

export const DUE_DAYS = 20;

/** Returns a bill of ₹ 12,500.50. By default, its billing period ended yesterday. */
export function bill({ dueDate = daysFromNow(DUE_DAYS - 1), ...details }: Partial<Bill> = {}): Bill {
  const billDate = daysAfter(dueDate, -DUE_DAYS);
  return {
    statementState: 'GENERATED',
    tad: 12500.5,
    mad: 625,
    repayments: 0,
    deducted: 0,
    everB2: false,
    everNPA: false,
    billDate,
    dueDate,
    nextBillDate: monthsAfter(billDate, 1),
    ...details,
  };
}

export const paise = (rupees: number) => Math.round(rupees * 100);

/** Adds amounts in rupees. Calculates in whole paise, because sums of decimal fractions have rounding errors. */
export const sumOf = (...rupees: number[]) => rupees.reduce((sum, each) => sum + paise(each), 0) / 100;

export const remainingDue = ({ tad, repayments, deducted }: Bill) =>
  Math.max(0, sumOf(tad, -repayments, -deducted));

/**
 * Returns the part of the minimum amount due that isn't paid yet. Refunds and conversions to EMIs don't lower the
 * minimum, so the result is limited to the unpaid part of the bill.
 */
export const remainingMinimum = (bill: Bill) =>
  Math.max(0, Math.min(sumOf(bill.mad, -bill.repayments), remainingDue(bill)));

/**
 * Lowers the unpaid part of the bill, and updates the bill's state. Set `kind` to "deducted" if the customer hasn't paid
 * the amount, for example because it was refunded.
 */
export function creditBill(bill: Bill, amount: number, kind: 'repayments' | 'deducted' = 'repayments'): void {
  bill[kind] = sumOf(bill[kind], amount);
  if (!['GENERATED', 'PARTIALLY_PAID', 'OVERDUE'].includes(bill.statementState)) return;
  if (remainingDue(bill) === 0) bill.statementState = 'FULLY_PAID';
  // Customers whose bill is overdue for a long time stay overdue after paying the minimum amount due, because they also
  // owe the minimum amounts of earlier bills.
  else if (remainingMinimum(bill) === 0 && !bill.everB2 && !bill.everNPA)
    bill.statementState = 'PARTIALLY_PAID';
}

export function notesOn(bill: Bill): string[] {
  const { leftBefore = 0 } = bill;
  if (leftBefore === 0 || remainingDue(bill) === 0) return [];
  return [`${getMoney(leftBefore)} of this bill is left over from your last one.`];
}

/** Returns the title and the text of the message that tells the customer about a new bill. */
export function billNews(bill: Bill): { title: string; body: string } {
  const { statementState, tad, dueDate } = bill;
  if (statementState === 'GENERATED_NO_SPENDS')
    return { title: 'No bill this month', body: 'You had no spends, so you have nothing to pay.' };
  if (dueDate < daysFromNow(0))
    return { title: 'Your bill is overdue', body: 'Please pay the amounts that you have agreed to.' };
  const due = `${getMoney(tad)} is due by ${formatDate(new Date(dueDate), 'DD MMM')}.`;
  const words = tad > 0 ? [due, ...notesOn(bill)] : ['Nothing is due.'];
  return { title: 'Your bill is ready', body: words.join(' ') };
}

/** Returns the fields about the latest bill that the home tab and the card tab read. */
export function billedSummary(bill: Bill) {
  const { billDate, dueDate, nextBillDate, isInParts, leftBefore, deducted, ...rest } = bill;
  return {
    ...rest,
    remainingDue: remainingDue(bill),
    billedEnr: rest.tad,
    dueDate: dayRecord(dueDate),
    nxtbillDate: dayRecord(nextBillDate),
  };
}
