import { on, reply } from '../handlers';
import { type Bill, billedSummary } from '../records/bill';
import { dayRecord, daysFromNow } from '../records/dates';
import { repaymentsOf } from './billPage';
import { migrationDetailsOf, oldCardOf } from './oldCards';

// The bills of the card, this one and those before it.

/** Each ends on the day of its bill, 20 days before that is due. */
function statementsBefore({ dueDate, statementState }: Bill, amounts: readonly number[]) {
  if (statementState === 'NOT_GENERATED') return [];
  const [year, month, day] = dueDate.split('-').map(Number);
  const recordOf = (monthsBack: number, dayOfMonth: number) => {
    const date = new Date(year, month - 1 - monthsBack, dayOfMonth);
    return { year: date.getFullYear(), monthValue: date.getMonth() + 1, dayOfMonth: date.getDate() };
  };
  return amounts.map((tad, index) => {
    const billDate = recordOf(index, day - 20);
    return { startDate: recordOf(index + 1, day - 19), endDate: billDate, billDate, tad };
  });
}

on('customerBillSummary', 'GET', ({ person, headers }) => {
  const old = oldCardOf(person, headers);
  if (old)
    return {
      billedSummary: billedSummary(old.bill),
      previousStatements: statementsBefore(old.bill, [6150, 4210.5]),
    };
  // What the company has learned of by now counts.
  const repayments = repaymentsOf(person);
  const { bill } = person;
  const statements = statementsBefore(bill, [bill.tad, 9870, 1234567.5, 4310.25]);
  const [last, ...previousStatements] = statements;
  return {
    billedSummary: billedSummary(bill),
    ...(last && { lastBilledTadSummary: { billDate: last.billDate, tad: bill.tad } }),
    previousStatements,
    currentOutstanding: {
      coTotal: person.outstanding,
      updatedAt: dayRecord(daysFromNow(0)),
      repayments,
    },
    migrationDetails: migrationDetailsOf(person) ?? null,
    ...(person.product.productCode === 'QVL' && {
      notes: ['Your deposit goes on earning interest while you pay this bill.'],
    }),
  };
});

on('downloadBillStatement', 'GET', ({ person, query, headers }) => {
  const [month, year] = [query.get('month'), query.get('year')];
  if (!month || !year) return reply(400);
  const file = oldCardOf(person, headers) ? 'old-statement' : 'statement';
  return { fileUrl: `https://files.example.com/${file}-${year}-${month}.pdf` };
});
