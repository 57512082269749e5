import { recordValidator, required } from '../../core/errors/basicValidators';
import { type DayRecord, dayAt } from '../../core/helpers/dayRecords';
import { idAt, objectAt, objectsAt, stringAt, stringsAt } from '../../core/helpers/lookups';
import { amountAt } from '../../core/helpers/money';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService, type RequestOptions } from '../../core/requests/APIService';
import { createQuery } from '../../core/requests/createQuery';
import { billQueries } from './billQueries';
import { type BilledSummary, summaryOf } from './lastBill';
import { type PaymentState, paymentStateOf } from './paymentStateOf';

/** Payment of the card's bill, from the backend's list of earlier payments. */
export interface ListedRepayment {
  transactionToken: string;
  state: PaymentState;
  /** "JUSPAY" if the customer has paid in the app. Otherwise another provider, such as "BANK". */
  provider?: string;
  amount?: number;
}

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

/** Validates the response with all bills. */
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

/** Data that identifies the customer's previous card. */
export interface MigrationDetails {
  bank1ProductCode?: string;
  bank1TenantId?: string | number;
  /** Months in which the customer has used the previous card. */
  months?: Record<string, { startDate: string; endDate: string }>;
}

/** Returns null if the customer had no previous card. */
function migrationDetailsOf(answer: unknown): MigrationDetails | null {
  const details = objectAt('migrationDetails', answer);
  if (!details) return null;
  const months = Object.entries(objectAt('months', details) ?? {}).flatMap(([name, month]) => {
    const startDate = stringAt('startDate', month);
    const endDate = stringAt('endDate', month);
    return startDate && endDate ? [[name, { startDate, endDate }]] : [];
  });
  return {
    bank1ProductCode: stringAt('bank1ProductCode', details),
    bank1TenantId: idAt('bank1TenantId', details),
    months: months.length > 0 ? Object.fromEntries(months) : undefined,
  };
}

/**
 * Creates the request for the last bill and all earlier bills. Pass `customHeaders` to request the bills of another
 * card.
 */
export const askBillSummary = <Valid>(
  options: Pick<RequestOptions<Valid>, 'validator' | 'customHeaders'>,
): APIService<Valid> => new APIService(API_URLS.customerBillSummary, options);

/** Last bill with all its details, and a list of the earlier bills. */
export const billSummary = createQuery({
  request: () =>
    askBillSummary({
      validator: (answer): BillSummary & { migrationDetails: MigrationDetails | null } => ({
        ...billSummaryOf(answer),
        migrationDetails: migrationDetailsOf(answer),
      }),
    }).sendRequest(),
});
billQueries.push(billSummary);
