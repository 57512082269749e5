import { dayRecord, daysFromNow } from './dates';
import { type Transaction, transaction } from './transaction';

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

const lessen = (rupees: number, by: number) => (paise(rupees) - paise(by)) / 100;

/** Money for the bill: it lowers what is owed, and is on the statement at once. */
export function payBill(
  person: { bill: Bill; outstanding: number; transactions: Transaction[] },
  amount: number,
): void {
  const { bill } = person;
  bill.repayments = lessen(bill.repayments, -amount);
  person.outstanding = lessen(person.outstanding, amount);
  const transactionId = `4999000000${String(person.transactions.length).padStart(2, '0')}`;
  const payment = {
    transactionId,
    merchant: 'Bill payment',
    category: 'BILL',
    type: 'credit',
    repayment: true,
  } as const;
  person.transactions.unshift(
    transaction({ ...payment, amount, transactionDateTime: new Date().toISOString().slice(0, 19) }),
  );
  if (!['GENERATED', 'PARTIALLY_PAID', 'OVERDUE'].includes(bill.statementState)) return;
  if (bill.repayments >= bill.tad) bill.statementState = 'FULLY_PAID';
  else if (bill.repayments >= bill.mad) bill.statementState = 'PARTIALLY_PAID';
}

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
