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
  /** Total and minimum amount due. */
  tad: number;
  mad: number;
  repayments: number;
  everB2: boolean;
  everNPA: boolean;
  /** The last day that it counts. */
  billDate: string;
  dueDate: string;
  nextBillDate: string;
  /** The bill was turned into EMIs. */
  isInParts?: boolean;
  /** What was left of the bill before, which this one asks for again. */
  leftBefore?: number;
}

/** From the bill to the day by which it is due. */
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

/** In whole paise, since sums of fractions drift. */
export const sumOf = (...rupees: number[]) => rupees.reduce((sum, each) => sum + paise(each), 0) / 100;

export const remainingDue = ({ tad, repayments }: Bill) => Math.max(0, sumOf(tad, -repayments));

/** What is left of the minimum amount due. */
export const remainingMinimum = ({ mad, repayments }: Bill) => Math.max(0, sumOf(mad, -repayments));

/** Money for the bill, wherever it comes from. */
export function creditBill(bill: Bill, amount: number): void {
  bill.repayments = sumOf(bill.repayments, amount);
  if (!['GENERATED', 'PARTIALLY_PAID', 'OVERDUE'].includes(bill.statementState)) return;
  if (bill.repayments >= bill.tad) bill.statementState = 'FULLY_PAID';
  // A customer who is long overdue owes the minimum of earlier bills, too.
  else if (bill.repayments >= bill.mad && !bill.everB2 && !bill.everNPA)
    bill.statementState = 'PARTIALLY_PAID';
}

/** What its customer should know of it. */
export function notesOn(bill: Bill): string[] {
  const { leftBefore = 0 } = bill;
  if (leftBefore === 0 || remainingDue(bill) === 0) return [];
  return [`${getMoney(leftBefore)} of this bill was left of your last one.`];
}

/** `billedSummary` as the home and card tabs read it. */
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
