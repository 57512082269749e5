import { recordValidator, required } from '../../core/errors/basicValidators';
import { type DayRecord, dayAt } from '../../core/helpers/dayRecords';
import { booleanAt, numberAt, objectAt, stringAt } from '../../core/helpers/lookups';
import { amountAt, sumRupees } from '../../core/helpers/money';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createQuery } from '../../core/requests/createQuery';
import type { QueryParams } from '../../core/requests/UrlHelper';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { billQueries, firstBillQueries } from './billQueries';

export interface BilledSummary {
  /** For example "GENERATED", "OVERDUE" or "FULLY_PAID". Undefined before the first bill. */
  statementState?: string;
  /** Total and minimum amount due, in rupees. Payments don't change these amounts. */
  tad?: number;
  mad?: number;
  remainingDue?: number;
  repayments?: number;
  dueDate?: DayRecord;
  nxtbillDate?: DayRecord;
  /**
   * True if the bill is overdue for the second month (`everB2`) or the debt is a non-performing asset (`everNPA`). In
   * both cases, the card issuer may accept a lower amount (settlement).
   */
  everB2?: boolean;
  everNPA?: boolean;
}

export interface BillLastStatus {
  billedSummary?: BilledSummary;
  currentOutstanding?: { coTotal?: number; updatedAt?: DayRecord };
  /** Amount that the customer owes today: the rest of the bill and all later purchases. */
  latestCurrentOutstanding?: { totalBalance?: number };
  /**
   * The status "TRANSACTOR" means that the customer pays each bill in full, and "NPA" that they have stopped paying.
   */
  cardHolderStatus?: { id?: number; status?: string };
  [detail: string]: unknown;
}

/** Returns the amount that is left to pay on the bill. Undefined if the amount is unknown. */
export const dueOf = ({ remainingDue, tad }: BilledSummary): number | undefined => remainingDue ?? tad;

/**
 * Returns the part of the minimum amount due that isn't paid yet, in rupees. A refund doesn't lower the minimum, so the
 * result is limited to the unpaid part of the bill.
 */
export function minimumDueOf(bill: BilledSummary): number {
  const { mad = 0, repayments = 0 } = bill;
  return Math.max(0, Math.min(sumRupees([mad, -repayments]), dueOf(bill) ?? Infinity));
}

export const isOverdue = (bill?: Pick<BillLastStatus, 'billedSummary'>): boolean =>
  bill?.billedSummary?.statementState === 'OVERDUE';

/**
 * Returns true if the bill has been overdue for so long that the card issuer may accept a lower amount (settlement).
 */
export const mayBeSettled = (bill: Pick<BillLastStatus, 'billedSummary'>): boolean =>
  isOverdue(bill) && Boolean(bill.billedSummary?.everB2 || bill.billedSummary?.everNPA);

export const isPaid = ({ billedSummary = {} }: Pick<BillLastStatus, 'billedSummary'>): boolean =>
  dueOf(billedSummary) === 0 ||
  ['FULLY_PAID', 'GENERATED_FULLY_PAID'].includes(billedSummary.statementState ?? '');

const openStates: readonly unknown[] = ['GENERATED', 'PARTIALLY_PAID', 'OVERDUE'];

export function summaryOf(record: Record<string, unknown>): BilledSummary {
  const summary: BilledSummary = {
    ...record,
    statementState: stringAt('statementState', record),
    tad: amountAt('tad', record),
    mad: amountAt('mad', record),
    remainingDue: amountAt('remainingDue', record),
    repayments: amountAt('repayments', record),
    dueDate: dayAt('dueDate', record),
    nxtbillDate: dayAt('nxtbillDate', record),
    everB2: booleanAt('everB2', record),
    everNPA: booleanAt('everNPA', record),
  };
  const { statementState, tad, repayments = 0 } = summary;
  if (!openStates.includes(statementState)) return summary;

  if (tad !== undefined) summary.remainingDue ??= Math.max(0, sumRupees([tad, -repayments]));
  const { remainingDue } = summary;
  if (statementState !== 'PARTIALLY_PAID') required(remainingDue, 'amount due');
  // Marks the bill as paid if nothing is left to pay, because the backend may still return the old state after a
  // refund.
  const isCovered = remainingDue !== undefined && remainingDue <= 0;
  if (!isCovered || mayBeSettled({ billedSummary: summary })) return summary;
  return { ...summary, statementState: tad && tad > 0 ? 'FULLY_PAID' : 'GENERATED_NO_DUES' };
}

/** Throws an error if the response contains no bill. Otherwise the app would show that nothing is due. */
function billValidator(answer: unknown): BillLastStatus {
  const billed = objectAt('billedSummary', answer);
  const outstanding = objectAt('currentOutstanding', answer);
  required(billed ?? outstanding, 'bill');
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
      status: stringAt('cardHolderStatus.status', answer),
    },
  };
}

const ask = (queryParams: QueryParams) =>
  new APIService(API_URLS.customerBillLastStatus, {
    pathParams: '/',
    queryParams,
    validator: billValidator,
  }).sendRequest();

/**
 * Last bill. Three queries contain this bill, because the backend has a separate request for each:
 *
 * - `lastBill` is for the home tab, and for offers to convert the bill to EMIs or to repay an overdue bill in another
 *   way.
 * - `lastBillWithOutstanding` is for the card tab, AutoPay, and the pages on which the customer pays the bill.
 * - `billSummary` is for the statement pages, and for the list of earlier payments.
 */
export const lastBill = createQuery({
  request: () => ask({ entity: GLOBAL_DATA.cardProductId ?? '' }),
});
billQueries.push(lastBill);
firstBillQueries.push(lastBill);

export const askForBillWithOutstanding = () => ask({ co: 1 });

/** Last bill and the outstanding amount, which includes later purchases. */
export const lastBillWithOutstanding = createQuery({ request: askForBillWithOutstanding });
billQueries.push(lastBillWithOutstanding);

/** Bill from any of the three queries. `billSummary` has no `latestCurrentOutstanding`. */
export type AnyBill = Pick<
  BillLastStatus,
  'billedSummary' | 'currentOutstanding' | 'latestCurrentOutstanding'
>;

const balanceOf = ({ latestCurrentOutstanding, currentOutstanding }: AnyBill): number | undefined =>
  latestCurrentOutstanding?.totalBalance ?? currentOutstanding?.coTotal;

/** Returns the amount that the customer owes on the card in rupees, including purchases since the last bill. */
export const outstandingOf = (bill: BillLastStatus): number =>
  balanceOf(bill) ?? (bill.billedSummary && dueOf(bill.billedSummary)) ?? 0;

/**
 * Returns true if the customer has paid the bill, or a part of it, between `before` and `now`. Compares what is left of
 * the bill, because new purchases don't change this amount. If nothing was left in `before`, compares the outstanding
 * balances instead.
 */
export function isLowerThan(before: AnyBill, now: AnyBill): boolean {
  const leftOf = (bill: AnyBill) => (isPaid(bill) ? 0 : dueOf(bill.billedSummary ?? {}));
  const figureOf = leftOf(before) ? leftOf : balanceOf;
  const [known, left] = [figureOf(before), figureOf(now)];
  return known !== undefined && left !== undefined && left < known;
}
