import { type Cell, createRecord } from './createRecord';

/** A day as bills name it; `monthValue` counts from 1. */
export interface DayRecord {
  year: number;
  monthValue: number;
  dayOfMonth: number;
}

export interface BilledSummary {
  /** "GENERATED", "OVERDUE", "FULLY_PAID" …; absent before the first bill. */
  statementState?: string;
  /** Total and minimum amount due, in rupees. */
  tad?: number;
  mad?: number;
  remainingDue?: number;
  repayments?: number;
  dueDate?: DayRecord;
  /** Of the next bill. */
  nxtbillDate?: DayRecord;
  /** Late by a second month, or given up: a settlement may run. */
  everB2?: boolean;
  everNPA?: boolean;
}

export interface BillLastStatus {
  billedSummary?: BilledSummary;
  currentOutstanding?: { coTotal?: number; updatedAt?: DayRecord };
  /** What can be paid today, the bill and what was spent since. */
  latestCurrentOutstanding?: { totalBalance?: number };
  /** "TRANSACTOR" pays each bill in full; "NPA" has stopped paying. */
  cardHolderStatus?: { id?: number; status?: string };
  [detail: string]: unknown;
}

interface BillSummaryData {
  billSummary: Cell<Record<string, unknown> | null>;
  billLastStatus: Cell<BillLastStatus | null>;
}

export const BILL_SUMMARY_DATA = createRecord<BillSummaryData>(() => ({
  billSummary: [null],
  billLastStatus: [null],
}));
