import { recordValidator, required } from '../../core/errors/basicValidators';
import { type DayRecord, dayAt } from '../../core/helpers/dayRecords';
import { idAt, objectAt, objectsAt, stringAt, stringsAt } from '../../core/helpers/lookups';
import { amountAt } from '../../core/helpers/money';
import type { ListedRepayment } from './ListedRepayment';
import { type BilledSummary, summaryOf } from './lastBill';
import { paymentStateOf } from './paymentStateOf';

export interface Statement {
  startDate?: DayRecord;
  endDate?: DayRecord;
  billDate?: DayRecord;
  tad?: number;
}

export interface BillSummary {
  billedSummary?: BilledSummary;
  /** Date of the last bill. Undefined before the first bill. */
  lastBilledTadSummary?: { billDate?: DayRecord };
  previousStatements?: Statement[];
  /** Amount that the customer has spent and not paid yet. `repayments` are the payments since the last bill. */
  currentOutstanding?: { coTotal?: number; repayments?: ListedRepayment[] };
  /** Notes of the card issuer for the customer. */
  notes: string[];
}

const statementOf = (record: unknown): Statement => ({
  startDate: dayAt('startDate', record),
  endDate: dayAt('endDate', record),
  billDate: dayAt('billDate', record),
  tad: amountAt('tad', record),
});

const repaymentOf = (record: unknown): ListedRepayment[] => {
  const transactionToken = idAt('transactionToken', record);
  if (!transactionToken) return [];
  return [
    {
      transactionToken,
      state: paymentStateOf(stringAt('state', record)),
      provider: stringAt('provider', record),
      amount: amountAt('amount', record),
    },
  ];
};

/** Validates the response with all bills. The query `lastBill` fetches only the last bill, with another request. */
export function billSummaryOf(answer: unknown): BillSummary {
  const billed = objectAt('billedSummary', recordValidator(answer));
  const last = objectAt('lastBilledTadSummary', answer);
  const outstanding = objectAt('currentOutstanding', answer);
  required(billed ?? outstanding, 'bill');
  return {
    billedSummary: billed && summaryOf(billed),
    lastBilledTadSummary: last && { billDate: dayAt('billDate', last) },
    previousStatements: objectsAt('previousStatements', answer)?.map(statementOf),
    currentOutstanding: outstanding && {
      coTotal: amountAt('coTotal', outstanding),
      repayments: objectsAt('repayments', outstanding)?.flatMap(repaymentOf),
    },
    notes: stringsAt('notes', answer) ?? [],
  };
}
