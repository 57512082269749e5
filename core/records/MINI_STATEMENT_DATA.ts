import { createRecord } from './createRecord';

/** One line of the mini statement. The backend may leave anything out. */
export interface StatementEntry {
  transactionId?: string;
  merchant?: string;
  category?: string;
  merchantLogo?: string;
  amount?: number;
  type?: string;
  /** Local time without a zone, "2025-03-05T14:05:00". */
  transactionDateTime?: string;
}

export interface MiniStatement {
  transactionDetails?: { upiId?: string };
  transactions?: StatementEntry[];
}

/** The latest transactions, as the home tab loaded them last. */
export const MINI_STATEMENT_DATA = createRecord<{ miniStatement: MiniStatement | null }>(() => ({
  miniStatement: null,
}));
