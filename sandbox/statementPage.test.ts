/*
 * Reads the merchants and amounts back out of the HTML of the statement pages and checks them.
 * `statementRows` renders one page per bill, so its result is indexed by bill, then row, then
 * column. Some tests compare the rows of one customer, others check rules that the data of all
 * test customers must keep.
 */
import { getMoney } from '../ui/money/getMoney';
import { statementsOf } from './answers/statements';
import { passMonth } from './month';
import { remainingDue } from './records/bill';
import { monthsAfter } from './records/dates';
import { pointsFor } from './records/transaction';
import { allPeople, personNamed } from './state';
import { statementPage } from './statementPage';

/** Returns the merchant and the amount of each row on the statements of a test customer, latest statement first. */
const statementRows = (name: string) => {
  const person = personNamed(name);
  return statementsOf(person).map(({ billDate }) => {
    const month = `${billDate.year}-${String(billDate.monthValue).padStart(2, '0')}`;
    const page = statementPage(person, `statement-${month}`) ?? '';
    // The day cell doesn't match, because the cell after it has no `align`. The cells have no end
    // tags, so each text is read up to the next "<".
    return Array.from(page.matchAll(/<td>([^<]*)<td align="right">([^<]*)/g), ([, merchant, amount]) => [
      merchant,
      amount,
    ]);
  });
};

test('a statement lists the purchases that add up to the amount due, or one row if the purchases are unknown', () => {
  const [last, previous] = statementRows('asha');
  expect(last).toEqual([
    ['Brought forward', getMoney(0)],
    ['Kaveri Electronics', '₹ 7,524.75'],
    ['Annapurna Stores', '₹ 2,876.25'],
    ['Metro Card Top-up', '₹ 500.00'],
    ['Sahyadri Books', '₹ 1,349.00'],
    ['Blue Lantern Cafe', '₹ 250.50'],
    ['Total due', '₹ 12,500.50'],
  ]);
  expect(previous).toEqual([
    ['Brought forward', getMoney(0)],
    ['Raga Music', '₹ 600.00'],
    ['Konkan Stays', '₹ 5,400.00'],
    ['Lotus Sarees', '₹ 3,250.00'],
    ['Konkan Kitchen', '₹ 620.00'],
    ['Total due', '₹ 9,870.00'],
  ]);
  expect(statementRows('vikram')[1]).toEqual([
    ['Purchases', '₹ 9,870.00'],
    ['Total due', '₹ 9,870.00'],
  ]);
});

test('the statement of the test customer Savita lists the different purchases of her and her son Neel', () => {
  const [last] = statementRows('savita');
  expect(last[0]).toEqual(['Brought forward', getMoney(0)]);
  // The set drops rows with the same merchant and amount, so equal sizes mean that no row occurs
  // twice.
  expect(new Set(last.map(String)).size).toBe(last.length);
});

test('a new bill brings forward the unpaid part of the last bill, even if the last bill ended on another day of the month', () => {
  const zoya = personNamed('zoya');
  // Read this before `passMonth`, because the customer has a new bill afterwards.
  const unpaid = getMoney(remainingDue(zoya.bill));
  passMonth(zoya);
  expect(statementRows('zoya')[0][0]).toEqual(['Brought forward', unpaid]);
});

test('a reversed purchase is not on the statement, and earns no points', () => {
  const reversed = personNamed('sudha').transactions.filter(({ state }) => state === 'Reversed');
  expect(reversed.map(pointsFor)).toEqual([0]);
  expect(statementRows('sudha').flat(2)).not.toContain(reversed[0].merchant);
});

test('the last bill of Manju’s old card lists her last purchases with this card', () => {
  // The page name and the purchase date below are fixed, so the clock is set before the customer
  // is looked up. Month 11 is December.
  jest.useFakeTimers({ now: new Date(2026, 11, 5, 12) });
  const page = statementPage(personNamed('manju'), 'old-statement-2026-09');
  // Restored before the check, so that a failing `expect` doesn't leave the fake clock on.
  jest.useRealTimers();
  expect(page).toContain('2026-09-18<td>Western Ghats Outdoors');
});

test('no bill of a test customer is older than the customer’s card', () => {
  // Goes back one month per earlier bill to get the date of the oldest one.
  const tooOld = allPeople().filter(
    ({ bill, earlierBills, cardSince }) => monthsAfter(bill.billDate, -earlierBills.length) < cardSince,
  );
  expect(tooOld.map(({ name }) => name)).toEqual([]);
});

test('no bill of a test customer is lower than the purchases in its billing period', () => {
  // The first row holds the amount due minus the listed purchases, so a minus sign there means
  // that the purchases exceed the bill.
  const tooLow = allPeople().filter(({ name }) =>
    statementRows(name).some(([[, broughtForward]]) => broughtForward.includes('-')),
  );
  expect(tooLow.map(({ name }) => name)).toEqual([]);
});
