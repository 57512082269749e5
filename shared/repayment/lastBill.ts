import { needed, recordValidator } from '../../core/errors/basicValidators';
import { dayAt } from '../../core/helpers/dayRecords';
import { flagAt, numberAt, recordAt, textAt } from '../../core/helpers/lookups';
import {
  BILL_SUMMARY_DATA,
  type BilledSummary,
  type BillLastStatus,
} from '../../core/records/BILL_SUMMARY_DATA';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createReading } from '../../core/requests/createReading';
import type { QueryParams } from '../../core/requests/UrlHelper';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { AutoPayState } from './AutoPayState';

/** What is left of the bill, where it says so. */
export const dueOf = ({ remainingDue, tad }: BilledSummary): number | undefined => remainingDue ?? tad;

export const isOverdue = (bill?: Pick<BillLastStatus, 'billedSummary'>): boolean =>
  bill?.billedSummary?.statementState === 'OVERDUE';

/** Nothing of it is left to pay. */
export const isPaid = ({ billedSummary = {} }: Pick<BillLastStatus, 'billedSummary'>): boolean =>
  dueOf(billedSummary) === 0 ||
  ['FULLY_PAID', 'GENERATED_FULLY_PAID'].includes(billedSummary.statementState ?? '');

export function summaryOf(record: Record<string, unknown>): BilledSummary {
  const summary: BilledSummary = {
    ...record,
    statementState: textAt('statementState', record),
    tad: numberAt('tad', record),
    mad: numberAt('mad', record),
    remainingDue: numberAt('remainingDue', record),
    repayments: numberAt('repayments', record),
    dueDate: dayAt('dueDate', record),
    nxtbillDate: dayAt('nxtbillDate', record),
    everB2: flagAt('everB2', record),
    everNPA: flagAt('everNPA', record),
  };
  const { statementState = '' } = summary;
  if (['GENERATED', 'OVERDUE'].includes(statementState)) needed(dueOf(summary), 'amount due');
  return summary;
}

/** A record that says nothing of a bill must not look like nothing to pay. */
function billValidator(answer: unknown): BillLastStatus {
  const billed = recordAt('billedSummary', answer);
  const outstanding = recordAt('currentOutstanding', answer);
  needed(billed ?? outstanding, 'bill');
  return {
    ...recordValidator(answer),
    billedSummary: billed && summaryOf(billed),
    currentOutstanding: outstanding && {
      ...outstanding,
      coTotal: numberAt('coTotal', outstanding),
      updatedAt: dayAt('updatedAt', outstanding),
    },
    latestCurrentOutstanding: { totalBalance: numberAt('latestCurrentOutstanding.totalBalance', answer) },
    cardHolderStatus: {
      id: numberAt('cardHolderStatus.id', answer),
      status: textAt('cardHolderStatus.status', answer),
    },
  };
}

const ask = (queryParams: QueryParams) =>
  new APIService(API_URLS.customerBillLastStatus, {
    pathParams: '/',
    queryParams,
    validator: billValidator,
  }).sendRequest();

/** How the last bill of the card stands. */
export const lastBill = createReading({
  request: () => ask({ entity: GLOBAL_DATA.cardProductId ?? '' }),
  keep(bill) {
    BILL_SUMMARY_DATA.billLastStatus[0] = bill;
    AutoPayState.tad = bill.billedSummary?.tad ?? null;
    AutoPayState.mad = bill.billedSummary?.mad ?? null;
  },
});

/** The same with what was spent since: for the card tab and whoever pays more than the bill. */
export const lastBillWithOutstanding = createReading({
  request: () => ask({ co: 1 }),
});
