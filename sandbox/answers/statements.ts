import { on, reply } from '../handlers';
import { type Bill, billedSummary, type EarlierBill, notesOn } from '../records/bill';
import { dayRecord, daysAfter, daysFromNow, monthsAfter } from '../records/dates';
import { repaymentsOf } from './billPage';
import { migrationDetailsOf, oldCardOf } from './oldCards';

// Simulates the backend endpoints for the current bill and earlier bills.

interface Bills {
  bill: Bill;
  earlierBills: readonly EarlierBill[];
  /** Day when the card was issued. Undefined for old cards. */
  cardSince?: string;
}

/**
 * Returns the billing periods, latest first. Each period ends on its billing date. If the date of an earlier bill isn't
 * stored, it is calculated from the next bill with a stored date. No period starts before `cardSince`.
 */
export function statementsOf({ bill, earlierBills, cardSince = '' }: Bills) {
  if (bill.statementState === 'NOT_GENERATED') return [];
  const bills: readonly EarlierBill[] = [bill, ...earlierBills];
  const billDateOf = (index: number) => {
    const dated = bills.slice(0, index + 1).findLastIndex(({ billDate }) => billDate !== undefined);
    return monthsAfter(bills[dated].billDate ?? bill.billDate, dated - index);
  };
  return bills.map(({ tad }, index) => {
    const first = daysAfter(billDateOf(index + 1), 1);
    const last = dayRecord(billDateOf(index));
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
      previousStatements: statementsOf(old),
    };
  // Call `repaymentsOf` before reading the bill, because `repaymentsOf` updates the bill if a payment has arrived.
  const repayments = repaymentsOf(person);
  const { bill } = person;
  const [last, ...previousStatements] = statementsOf(person);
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
