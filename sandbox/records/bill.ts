import { dayRecord, daysFromNow } from './dates';

export interface Bill {
  statementState:
    | 'NOT_GENERATED'
    | 'GENERATED'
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
  dueDate: string;
  nextBillDate: string;
}

export const bill = (details: Partial<Bill> = {}): Bill => ({
  statementState: 'GENERATED',
  tad: 12500.5,
  mad: 625,
  repayments: 0,
  everB2: false,
  everNPA: false,
  dueDate: daysFromNow(12),
  nextBillDate: daysFromNow(24),
  ...details,
});

export const paise = (rupees: number) => Math.round(rupees * 100);

/** `billedSummary` as the home and card tabs read it. */
export function billedSummary({ dueDate, nextBillDate, ...rest }: Bill) {
  return {
    ...rest,
    remainingDue: Math.max(0, paise(rest.tad) - paise(rest.repayments)) / 100,
    billedEnr: rest.tad,
    dueDate: dayRecord(dueDate),
    nxtbillDate: dayRecord(nextBillDate),
  };
}
