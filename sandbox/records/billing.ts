import { type Bill, bill, DUE_DAYS } from './bill';
import { daysAfter, daysFromNow, monthsAfter } from './dates';
import { book, chargeInstalments } from './ledger';
import type { Person } from './person';

/** From today on the person has a card, and no bill yet. */
export function beginBilling(person: Person): void {
  person.cardSince = daysFromNow(0);
  setBill(person, monthsAfter(daysFromNow(-1), 1), { statementState: 'NOT_GENERATED', tad: 0, mad: 0 });
}

/**
 * A month goes by and ends with a bill. No phone can be told another day than today: what was so far lies a month
 * further back instead, and the bill is yesterday's.
 */
export function closeMonth(person: Person): void {
  moveMonthBack(person);
  chargeSubscriptions(person);
  chargeInstalments(person);
  const { bill: last, transactions, outstanding } = person;
  const isFirst = last.statementState === 'NOT_GENERATED';
  if (!isFirst) person.earlierBills.unshift(last.tad);
  const since = isFirst ? '' : `${last.billDate}T24`;
  const hasSpent = transactions.some((each) => each.type === 'debit' && each.transactionDateTime > since);
  const withoutDues = hasSpent ? 'GENERATED_NO_DUES' : 'GENERATED_NO_SPENDS';
  const tad = Math.max(0, outstanding);
  setBill(person, daysFromNow(-1), {
    statementState: tad > 0 ? 'GENERATED' : withoutDues,
    tad,
    mad: Math.round(tad / 20),
  });
}

/** What merchants debit each month by themselves. A debit that waits for the customer's yes isn't made. */
function chargeSubscriptions(person: Person): void {
  for (const { merchant, amount, category, status, frequency, interval, debit } of person.mandates)
    if (status === 'activated' && frequency === 'MONTHLY' && interval === 1 && !debit)
      book(person, { merchant, amount, category, transactionDateTime: `${daysFromNow(-2)}T04:30:00` });
}

function setBill(person: Person, billDate: string, details: Partial<Bill>): void {
  const isMade = details.statementState !== 'NOT_GENERATED';
  const nextBillDate = isMade ? monthsAfter(billDate, 1) : billDate;
  person.bill = bill({ ...details, dueDate: daysAfter(billDate, DUE_DAYS), nextBillDate });
  person.billDay = Number(billDate.slice(-2));
}

/** Every day that a record names. */
function moveMonthBack(record: object): void {
  for (const [key, value] of Object.entries(record)) {
    if (value !== null && typeof value === 'object') moveMonthBack(value);
    else if (typeof value === 'string' && /^\d{4}-\d{2}-\d{2}/.test(value))
      Object.assign(record, { [key]: monthsAfter(value.slice(0, 10), -1) + value.slice(10) });
  }
}
