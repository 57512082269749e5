import { formatDate } from '../../core/helpers/dates';
import { type Bill, bill, DUE_DAYS, remainingDue, remainingMinimum } from './bill';
import { daysAfter, daysFromNow, monthsAfter } from './dates';
import { FIVE_X, fiveXOf } from './fiveX';
import { type Booking, book, chargeInstalments, fee } from './ledger';
import { ownDebits } from './ownDebits';
import { payingCard } from './payingCard';
import type { Person } from './person';
import { isSpend, type Transaction } from './transaction';

/** Starts the billing of a customer who gets a first card today. The first bill is created a month later. */
export function beginBilling(person: Person): void {
  person.cardSince = daysFromNow(0);
  setBill(person, monthsAfter(daysFromNow(-1), 1), { statementState: 'NOT_GENERATED', tad: 0, mad: 0 });
}

/**
 * Simulates that a month passes, and creates a new bill. The sandbox can't change the phone's date, so all stored dates
 * move back by a month instead. Customers who are paying an unpaid bill by a repayment plan get no new bill.
 *
 * `relatives` contains only those add-on card holders who are test customers themselves. The others are only listed in
 * `person.family`. `kept` contains data about `person` and `relatives` that isn't stored in their `Person` objects. The
 * dates in `kept` move too.
 */
export function closeMonth(person: Person, relatives: readonly Person[] = [], kept: object = {}): void {
  moveMonthBack([person, relatives, kept]);
  for (const each of [person, ...relatives])
    for (const booking of ownDebits(each)) if (canPay(each, booking)) book(each, booking);
  // Each month, add-on card holders can spend their full monthly limit again.
  for (const each of relatives) each.outstanding = 0;
  chargeInstalments(person);
  creditFiveX(person);
  const { bill: last, settlement, repaymentConsent } = person;
  const yesterday = daysFromNow(-1);
  if (remainingDue(last) > 0 && (settlement || repaymentConsent)) {
    // Creates no new bill, because the customer is paying the unpaid bill by a repayment plan and must complete this
    // plan first.
    last.nextBillDate = monthsAfter(yesterday, 1);
    return;
  }
  Object.assign(person, { settlement: undefined, repaymentConsent: undefined });
  chargeForDelay(person);
  if (last.statementState !== 'NOT_GENERATED') keepBill(person, yesterday);
  const withoutDues = spendsSinceBill(person).length > 0 ? 'GENERATED_NO_DUES' : 'GENERATED_NO_SPENDS';
  const tad = Math.max(0, person.outstanding);
  setBill(person, yesterday, {
    statementState: tad > 0 ? 'GENERATED' : withoutDues,
    tad,
    mad: Math.round(tad / 20),
    leftBefore: remainingDue(last),
  });
}

/**
 * Adds the last bill to the earlier bills. `newBillDate` is the date of the new bill. Stores the date of the last bill
 * only if it isn't exactly a month before the new one, because stored dates lose days when they move back through short
 * months: 30 March → 28 February → 28 January.
 */
function keepBill({ bill: last, earlierBills }: Person, newBillDate: string): void {
  const isMonthBefore = last.billDate === monthsAfter(newBillDate, -1);
  earlierBills.unshift({ tad: last.tad, billDate: isMonthBefore ? undefined : last.billDate });
}

/** Returns the purchases since the last bill, including those of add-on card holders. */
export function spendsSinceBill({ bill: last, transactions }: Person): Transaction[] {
  const since = last.statementState === 'NOT_GENERATED' ? '' : `${last.billDate}T24`;
  return transactions.filter((each) => isSpend(each) && each.transactionDateTime > since);
}

/** Monthly interest rate on unpaid amounts, as a share of the amount. */
const MONTHLY_INTEREST = 0.035;
const LATE_FEE = 500;

function chargeForDelay(person: Person): void {
  const { bill: last } = person;
  const open = remainingDue(last);
  if (open === 0) return;
  charge(person, 'Interest on your last bill', open * MONTHLY_INTEREST);
  if (remainingMinimum(last) > 0) charge(person, 'Late payment fee', LATE_FEE);
}

/**
 * Charges a monthly fee on the last day of the billing period. Call `charge` before the new bill's amount is calculated,
 * so that the bill contains the fee.
 */
function charge(person: Person, what: string, amount: number): void {
  book(person, { ...fee(what, amount), transactionDateTime: `${daysFromNow(-1)}T22:00:00` });
}

const canPay = (person: Person, { type, amount }: Booking) =>
  type === 'credit' || payingCard(person, { amount, where: 'online' }).card !== undefined;

/** Adds the customer's 5X bonus points for the purchases of last month. */
function creditFiveX(person: Person): void {
  const month = new Date();
  month.setDate(0);
  const { fiveX } = person.rewards;
  if (fiveX) Object.assign(fiveX, { current: [], previous: fiveX.current });
  const { totalBonusUnlocked: bonusPoints } = fiveXOf(person, month);
  if (bonusPoints > 0) book(person, { merchant: FIVE_X, amount: 0, bonusPoints });
}

function setBill(person: Person, billDate: string, details: Partial<Bill>): void {
  const isMade = details.statementState !== 'NOT_GENERATED';
  const nextBillDate = isMade ? monthsAfter(billDate, 1) : billDate;
  person.bill = bill({ ...details, dueDate: daysAfter(billDate, DUE_DAYS), nextBillDate });
  person.billDay = Number(billDate.slice(-2));
}

/** Moves all dates and timestamps in an object back by a month, including nested objects. */
function moveMonthBack(record: object, moved = new Set<object>()): void {
  if (moved.has(record)) return;
  moved.add(record);
  for (const [key, value] of Object.entries(record)) {
    if (value !== null && typeof value === 'object') moveMonthBack(value, moved);
    else if (typeof value === 'string' && /^\d{4}-\d{2}-\d{2}/.test(value))
      Object.assign(record, { [key]: monthBefore(value.slice(0, 10), key) + value.slice(10) });
    else if (typeof value === 'number' && value > MIN_TIMESTAMP) {
      const day = formatDate(new Date(value), 'YYYY-MM-DD');
      Object.assign(record, { [key]: value - (Date.parse(day) - Date.parse(monthBefore(day, key))) });
    }
  }
}

/** Names of the fields that contain the date of a purchase, of its order, or of a payment with points. */
const purchaseDates = ['transactionDateTime', 'createdAt', 'redemptionDate'];

/**
 * Returns the date a month earlier. `key` is the name of the date's field. `closeMonth` ends the billing period
 * yesterday. If yesterday was the 28th, a purchase on 29 March would become a purchase on 28 February, which is on the
 * bill before. Its date becomes 1 March instead.
 */
function monthBefore(day: string, key: string): string {
  const moved = monthsAfter(day, -1);
  const billDay = daysFromNow(-1).slice(-2);
  const isOnBillBefore = day.slice(-2) > billDay && moved.slice(-2) <= billDay;
  return isOnBillBefore && purchaseDates.includes(key) ? daysAfter(moved, 1) : moved;
}

/**
 * Limit by which `moveMonthBack` recognizes timestamps. Larger numbers are timestamps in milliseconds. Smaller numbers
 * are amounts, which don't change.
 */
const MIN_TIMESTAMP = Date.UTC(2010, 0);
