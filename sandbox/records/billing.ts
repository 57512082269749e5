import { formatDate } from '../../core/helpers/dates';
import { type Bill, bill, DUE_DAYS, remainingDue, remainingMinimum } from './bill';
import { daysAfter, daysFromNow, monthsAfter } from './dates';
import { FIVE_X, fiveXOf } from './fiveX';
import { type Booking, book, chargeInstalments, fee } from './ledger';
import { ownDebits } from './ownDebits';
import { payingCard } from './payingCard';
import type { Person } from './person';
import { isSpend, type Transaction } from './transaction';

/** From today on the person has a card, and no bill yet. */
export function beginBilling(person: Person): void {
  person.cardSince = daysFromNow(0);
  setBill(person, monthsAfter(daysFromNow(-1), 1), { statementState: 'NOT_GENERATED', tad: 0, mad: 0 });
}

/**
 * A month goes by and ends with a bill. No phone can be told another day than today: what was so far lies a month
 * further back instead, and the bill is yesterday's. A bill that is being settled or paid in parts stays. `relatives`
 * have cards on the account; `kept` is what the backend knows of them all beside their own records.
 */
export function closeMonth(person: Person, relatives: readonly Person[] = [], kept: object = {}): void {
  moveMonthBack([person, relatives, kept]);
  for (const each of [person, ...relatives])
    for (const booking of ownDebits(each)) if (canPay(each, booking)) book(each, booking);
  // They may spend anew.
  for (const each of relatives) each.outstanding = 0;
  chargeInstalments(person);
  creditFiveX(person);
  const { bill: last, settlement, repaymentConsent } = person;
  const yesterday = daysFromNow(-1);
  if (remainingDue(last) > 0 && (settlement || repaymentConsent)) {
    // The customer has agreed with the backend on how to pay this bill, so there is no new bill until it is paid.
    last.nextBillDate = monthsAfter(yesterday, 1);
    return;
  }
  Object.assign(person, { settlement: undefined, repaymentConsent: undefined });
  chargeForDelay(person);
  if (last.statementState !== 'NOT_GENERATED') person.earlierBills.unshift(last.tad);
  const withoutDues = spendsSinceBill(person).length > 0 ? 'GENERATED_NO_DUES' : 'GENERATED_NO_SPENDS';
  const tad = Math.max(0, person.outstanding);
  setBill(person, yesterday, {
    statementState: tad > 0 ? 'GENERATED' : withoutDues,
    tad,
    mad: Math.round(tad / 20),
    leftBefore: remainingDue(last),
  });
}

/** What the account has spent since its last bill, the whole family. */
export function spendsSinceBill({ bill: last, transactions }: Person): Transaction[] {
  const since = last.statementState === 'NOT_GENERATED' ? '' : `${last.billDate}T24`;
  return transactions.filter((each) => isSpend(each) && each.transactionDateTime > since);
}

/** A month, on what is open. */
const INTEREST = 0.035;
const LATE_FEE = 500;

function chargeForDelay(person: Person): void {
  const { bill: last } = person;
  const open = remainingDue(last);
  if (open === 0) return;
  const charge = (what: string, amount: number) =>
    book(person, { ...fee(what, amount), transactionDateTime: `${daysFromNow(-1)}T22:00:00` });
  charge('Interest on your last bill', open * INTEREST);
  if (remainingMinimum(last) > 0) charge('Late payment fee', LATE_FEE);
}

const canPay = (person: Person, { type, amount }: Booking) =>
  type === 'credit' || payingCard(person, { amount, where: 'online' }).card !== undefined;

/** What the purchases of the last calendar month have brought beside their usual points. */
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

/** Every day and every moment that a record names. */
function moveMonthBack(record: object, moved = new Set<object>()): void {
  if (moved.has(record)) return;
  moved.add(record);
  for (const [key, value] of Object.entries(record)) {
    if (value !== null && typeof value === 'object') moveMonthBack(value, moved);
    else if (typeof value === 'string' && /^\d{4}-\d{2}-\d{2}/.test(value))
      Object.assign(record, { [key]: monthsAfter(value.slice(0, 10), -1) + value.slice(10) });
    else if (typeof value === 'number' && value > FIRST_MOMENT) {
      const day = formatDate(new Date(value), 'YYYY-MM-DD');
      Object.assign(record, { [key]: value - (Date.parse(day) - Date.parse(monthsAfter(day, -1))) });
    }
  }
}

/** Greater numbers are no amounts but milliseconds since 1970. */
const FIRST_MOMENT = Date.UTC(2010, 0);
