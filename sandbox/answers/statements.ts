import { on, reply } from '../handlers';
import { type Bill, billedSummary, notesOn } from '../records/bill';
import { dayRecord, daysAfter, daysFromNow, monthsAfter } from '../records/dates';
import { repaymentsOf } from './billPage';
import { migrationDetailsOf, oldCardOf } from './oldCards';

// Simulates the backend endpoints for the current bill and earlier bills.

/**
 * Returns the billing periods, latest first. Each period ends on its billing date. No period starts before `cardSince`,
 * the day when the card was issued.
 */
export function statementsOf(
  { billDate, statementState }: Bill,
  cardSince: string,
  amounts: readonly number[],
) {
  if (statementState === 'NOT_GENERATED') return [];
  return amounts.map((tad, index) => {
    const first = daysAfter(monthsAfter(billDate, -index - 1), 1);
    const last = dayRecord(monthsAfter(billDate, -index));
    return {
      startDate: dayRecord(first < cardSince ? cardSince : first),
      endDate: last,
      billDate: last,
      tad,
    };
  });
}

on('customerBillSummary', 'GET', ({ person, headers }) => {
  const old = oldCardOf(person, headers);
  if (old)
    return {
      billedSummary: billedSummary(old.bill),
      previousStatements: statementsOf(old.bill, '', [old.bill.tad, ...old.earlierBills]),
    };
  // Call `repaymentsOf` before reading the bill, because `repaymentsOf` updates the bill if a payment has arrived.
  const repayments = repaymentsOf(person);
  const { bill, cardSince, earlierBills } = person;
  const [last, ...previousStatements] = statementsOf(bill, cardSince, [bill.tad, ...earlierBills]);
  return {
    billedSummary: billedSummary(bill),
    ...(last && { lastBilledTadSummary: { billDate: last.billDate, tad: bill.tad } }),
    ...(previousStatements.length > 0 && { previousStatements }),
    currentOutstanding: {
      coTotal: person.outstanding,
      updatedAt: dayRecord(daysFromNow(0)),
      repayments,
    },
    migrationDetails: migrationDetailsOf(person) ?? null,
    notes: [
      ...notesOn(bill),
      ...(person.product.productCode === 'QVL'
        ? ['Your FD keeps earning interest while you pay this bill.']
        : []),
    ],
  };
});

on('downloadBillStatement', 'GET', ({ person, query, headers }) => {
  const [month, year] = [query.get('month'), query.get('year')];
  if (!month || !year) return reply(400);
  const file = oldCardOf(person, headers) ? 'old-statement' : 'statement';
  const folder = `http://${headers.get('host') ?? 'localhost:8081'}/sandbox/statements/${person.name}`;
  return { fileUrl: `${folder}/${file}-${year}-${month}` };
});
