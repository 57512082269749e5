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
  repayments: number;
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

export const DUE_DAYS = 20;

export function bill({ dueDate = daysFromNow(12), ...details }: Partial<Bill> = {}): Bill {
  const billDate = daysAfter(dueDate, -DUE_DAYS);
  return {
    statementState: 'GENERATED',
    tad: 12500.5,
    mad: 625,
    repayments: 0,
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

export const remainingDue = ({ tad, repayments }: Bill) => Math.max(0, sumOf(tad, -repayments));

export const remainingMinimum = ({ mad, repayments }: Bill) => Math.max(0, sumOf(mad, -repayments));

/** Deducts a payment or refund from the bill, and updates the bill's state. */
export function creditBill(bill: Bill, amount: number): void {
  bill.repayments = sumOf(bill.repayments, amount);
  if (!['GENERATED', 'PARTIALLY_PAID', 'OVERDUE'].includes(bill.statementState)) return;
  if (bill.repayments >= bill.tad) bill.statementState = 'FULLY_PAID';
  // Customers whose bill is overdue for a long time stay overdue after paying the minimum amount due, because they also
  // owe the minimum amounts of earlier bills.
  else if (bill.repayments >= bill.mad && !bill.everB2 && !bill.everNPA)
    bill.statementState = 'PARTIALLY_PAID';
}

export function notesOn(bill: Bill): string[] {
  const { leftBefore = 0 } = bill;
  if (leftBefore === 0 || remainingDue(bill) === 0) return [];
  return [`${getMoney(leftBefore)} of this bill was left of your last one.`];
}

/** Returns the fields about the latest bill that the home tab and the card tab read. */
export function billedSummary(bill: Bill) {
  const { billDate, dueDate, nextBillDate, isInParts, leftBefore, ...rest } = bill;
  return {
    ...rest,
    remainingDue: remainingDue(bill),
    billedEnr: rest.tad,
    dueDate: dayRecord(dueDate),
    nxtbillDate: dayRecord(nextBillDate),
  };
}
