import { beginBilling, closeMonth } from './billing';
import { card } from './card';
import { daysFromNow } from './dates';
import { book } from './ledger';
import { person } from './person';

const payBill = { merchant: 'Bill payment', type: 'credit', repayment: true } as const;

test('three months of somebody new', () => {
  const who = person({ cards: [card()] });
  beginBilling(who);
  book(who, { merchant: 'Sahyadri Books', amount: 1200 });
  book(who, { merchant: 'Kaveri Electronics', amount: 6000, instalments: 3 });
  expect(who).toMatchObject({ outstanding: 1200, bill: { statementState: 'NOT_GENERATED', tad: 0 } });

  // The first instalment brings the fee along, with its tax.
  closeMonth(who);
  const first = 1200 + 2060.3 + 0.18 * 90 + 199 * 1.18;
  expect(who.bill).toMatchObject({ statementState: 'GENERATED', dueDate: daysFromNow(19) });
  expect(who.bill.tad).toBeCloseTo(first);
  expect(who.transactions.every(({ transactionDateTime }) => transactionDateTime < who.bill.billDate)).toBe(
    true,
  );

  book(who, { ...payBill, amount: who.bill.tad });
  expect(who).toMatchObject({ outstanding: 0, bill: { statementState: 'FULLY_PAID' } });

  closeMonth(who);
  expect(who.bill.tad).toBeCloseTo(2060.3 + 0.18 * 60.45);
  expect(who.earlierBills).toHaveLength(1);

  closeMonth(who);
  expect(who.emis[0].status).toBe('COMPLETED');
  // What wasn't paid is on the next bill too, and the purchase has been paid to the last paisa.
  const principal = who.emis[0].postedScheduleDetails.reduce(
    (sum, { principalAmt }) => sum + principalAmt,
    0,
  );
  expect(principal).toBeCloseTo(6000);
  expect(who.bill.tad).toBe(who.outstanding);

  book(who, { ...payBill, amount: who.bill.tad });
  closeMonth(who);
  expect(who.bill).toMatchObject({ statementState: 'GENERATED_NO_SPENDS', tad: 0 });
});
