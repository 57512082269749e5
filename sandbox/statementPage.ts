/*
 * Builds the web page of one bill from a customer's card data. The page name selects the current
 * or the former card and the month, and the period of the bill found then selects the
 * transactions. The first row is calculated last, so that the rows always add up to the amount
 * due.
 */
import { twoDigits } from '../core/helpers/dates';
import { getMoney } from '../ui/money/getMoney';
import { formerCardOf } from './answers/oldCards';
import { statementsOf } from './answers/statements';
import { sumOf } from './records/bill';
import type { dayRecord } from './records/dates';
import type { Person } from './records/person';
import { plainPage } from './webPage';

/**
 * The padding with zeros lets `statementPage` compare days as text.
 */
const written = ({ year, monthValue, dayOfMonth }: ReturnType<typeof dayRecord>) =>
  [year, twoDigits(monthValue), twoDigits(dayOfMonth)].join('-');

/**
 * Returns the web page of a bill with all transactions since the previous bill, or undefined if there is no such bill.
 * `file` is the name of the page, such as "statement-2025-03".
 */
export function statementPage(person: Person, file: string): string | undefined {
  // "old-statement-2026-09" gives "old-" and "2026-09". For any other form of name, `month` is
  // undefined, which no written date starts with, so no bill is found.
  const [, old, month] = /^(old-)?statement-(\d{4}-\d{2})$/.exec(file) ?? [];
  const card = old ? formerCardOf(person) : person;
  if (!card) return undefined;
  const statement = statementsOf(card).find(({ billDate }) => written(billDate).startsWith(month));
  if (!statement) return undefined;
  const [from, to] = [written(statement.startDate), written(statement.endDate)];
  // Both ends of the period are included. `filter` and `map` make new arrays, so `reverse` doesn't
  // reorder the customer's own transactions.
  const listed = card.transactions
    .filter(({ state }) => state !== 'Reversed')
    .map(({ merchant, type, amount, transactionDateTime }) => ({
      merchant,
      day: transactionDateTime.slice(0, 10),
      amount: type === 'credit' ? -amount : amount,
    }))
    .filter(({ day }) => day >= from && day <= to)
    .reverse();
  // With 9,870 due and no listed transactions, this is the full 9,870, shown as "Purchases".
  const before = sumOf(statement.tad, ...listed.map(({ amount }) => -amount));
  const rows = [
    { day: from, merchant: listed.length > 0 ? 'Brought forward' : 'Purchases', amount: before },
    ...listed,
    { day: to, merchant: 'Total due', amount: statement.tad },
  ];
  const cells = rows.map(
    ({ day, merchant, amount }) =>
      `<tr><td>${day}<td>${merchant.replaceAll('<', '&lt;')}<td align="right">${getMoney(amount)}`,
  );
  return plainPage(`Statement of ${to}`, `<table width="100%">${cells.join('')}</table>`);
}
