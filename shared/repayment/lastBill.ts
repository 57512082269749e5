import { recordValidator, required } from '../../core/errors/basicValidators';
import { type DayRecord, dayAt } from '../../core/helpers/dayRecords';
import { booleanAt, numberAt, objectAt, stringAt } from '../../core/helpers/lookups';
import { amountAt, sumRupees } from '../../core/helpers/money';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createQuery } from '../../core/requests/createQuery';
import type { QueryParams } from '../../core/requests/UrlHelper';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { billQueries, firstBillQueries } from '../cardBill/billQueries';

export interface BilledSummary {
  /** "GENERATED", "OVERDUE", "FULLY_PAID" … Undefined before the first bill. */
  statementState?: string;
  /** Total and minimum amount due, in rupees. Payments don't change these amounts. */
  tad?: number;
  mad?: number;
  remainingDue?: number;
  repayments?: number;
  dueDate?: DayRecord;
  /** Date of the next bill. */
  nxtbillDate?: DayRecord;
  /**
   * True if the bill is overdue for a second month (`everB2`) or is a non-performing asset (`everNPA`). A settlement
   * may then exist.
   */
  everB2?: boolean;
  everNPA?: boolean;
}

export interface BillLastStatus {
  billedSummary?: BilledSummary;
  currentOutstanding?: { coTotal?: number; updatedAt?: DayRecord };
  /** Amount that can be paid today: the bill and all later purchases. */
  latestCurrentOutstanding?: { totalBalance?: number };
  /** "TRANSACTOR" pays each bill in full. "NPA" has stopped paying. */
  cardHolderStatus?: { id?: number; status?: string };
  [detail: string]: unknown;
}

/** Returns the remaining amount of the bill, or undefined if it is unknown. */
export const dueOf = ({ remainingDue, tad }: BilledSummary): number | undefined => remainingDue ?? tad;

/**
 * Returns what is left of the minimum amount due, in rupees. A refund lowers `remainingDue` but not `repayments`, so
 * that less than the minimum can be left on the bill.
 */
export function minimumDueOf(bill: BilledSummary): number {
  const { mad = 0, repayments = 0 } = bill;
  return Math.max(0, Math.min(sumRupees([mad, -repayments]), dueOf(bill) ?? Infinity));
}

export const isOverdue = (bill?: Pick<BillLastStatus, 'billedSummary'>): boolean =>
  bill?.billedSummary?.statementState === 'OVERDUE';

/** Returns true if the bill is so long overdue that the card issuer may accept a lower amount (settlement). */
export const mayBeSettled = (bill: Pick<BillLastStatus, 'billedSummary'>): boolean =>
  isOverdue(bill) && Boolean(bill.billedSummary?.everB2 || bill.billedSummary?.everNPA);

/** Returns true if nothing is left to pay on the bill. */
export const isPaid = ({ billedSummary = {} }: Pick<BillLastStatus, 'billedSummary'>): boolean =>
  dueOf(billedSummary) === 0 ||
  ['FULLY_PAID', 'GENERATED_FULLY_PAID'].includes(billedSummary.statementState ?? '');

/** States of a bill that the customer still has to pay. */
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
  // A refund can cover the rest of the bill while the backend still has the bill's old state.
  const isCovered = remainingDue !== undefined && remainingDue <= 0;
  if (!isCovered || mayBeSettled({ billedSummary: summary })) return summary;
  return { ...summary, statementState: tad && tad > 0 ? 'FULLY_PAID' : 'GENERATED_NO_DUES' };
}

/** Throws if the response contains no bill, because the app would otherwise show that nothing is due. */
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

/** Last bill of the card. */
export const lastBill = createQuery({
  request: () => ask({ entity: GLOBAL_DATA.cardProductId ?? '' }),
});
billQueries.push(lastBill);
firstBillQueries.push(lastBill);

export const askForBillWithOutstanding = () => ask({ co: 1 });

/** Last bill and the purchases since then, for the card tab and for customers who pay more than the bill. */
export const lastBillWithOutstanding = createQuery({ request: askForBillWithOutstanding });
billQueries.push(lastBillWithOutstanding);

type Owed = Pick<BillLastStatus, 'billedSummary' | 'currentOutstanding' | 'latestCurrentOutstanding'>;

const balanceOf = ({ latestCurrentOutstanding, currentOutstanding }: Owed): number | undefined =>
  latestCurrentOutstanding?.totalBalance ?? currentOutstanding?.coTotal;

/** Returns the amount left to pay on the card in rupees, including purchases since the last bill. */
export const outstandingOf = (bill: BillLastStatus): number =>
  balanceOf(bill) ?? (bill.billedSummary && dueOf(bill.billedSummary)) ?? 0;

/**
 * Returns true if a payment has arrived since `before`. Compares the remaining bill, because purchases don't raise it.
 * If the bill was already paid, compares the balance.
 */
export function isLowerThan(before: Owed, now: Owed): boolean {
  const leftOf = (bill: Owed) => (isPaid(bill) ? 0 : dueOf(bill.billedSummary ?? {}));
  const figureOf = leftOf(before) ? leftOf : balanceOf;
  const [known, left] = [figureOf(before), figureOf(now)];
  return known !== undefined && left !== undefined && left < known;
}
