/*
 * Checks how bills, automatic payments and repayment plans develop as simulated months pass. Most
 * tests build a customer, book purchases or payments, and call `closeMonth`, which moves the
 * stored dates back instead of moving the clock forward. The customer object is changed in place,
 * so each step builds on the ones before it and their order matters. The last group calls
 * `settleDues` directly, because it checks payments rather than the monthly bill.
 */
import { bill } from './bill';
import { beginBilling, closeMonth } from './billing';
import { card } from './card';
import { cardMandate, waitingMandate } from './cardMandate';
import { daysFromNow, monthsAfter } from './dates';
import { FIVE_X } from './fiveX';
import { book } from './ledger';
import { billMandate } from './mandate';
import { person } from './person';
import { everyOffer, runningSettlement } from './repaymentOffers';
import { settleDues } from './settling';

/**
 * Each use adds its own amount. `as const` keeps the literal type 'credit', which would otherwise
 * widen to string.
 */
const payBill = { merchant: 'Bill payment', type: 'credit', repayment: true } as const;

test('a monthly bill in the sandbox contains the new purchases, the EMIs and the unpaid part of the previous bill', () => {
  const who = person({ cards: [card()] });
  beginBilling(who);
  book(who, { merchant: 'Sahyadri Books', amount: 1200 });
  book(who, { merchant: 'Kaveri Electronics', amount: 6000, instalments: 3 });
  // The 6000 in instalments isn't part of the outstanding amount yet. `closeMonth` adds it in
  // parts through `chargeInstalments`.
  expect(who).toMatchObject({ outstanding: 1200, bill: { statementState: 'NOT_GENERATED', tad: 0 } });

  // The first EMI also includes the processing fee and its tax.
  closeMonth(who);
  // 1200 + 2060.30 + 16.20 + 234.82 = 3511.32. The processing fee of 199 with its tax is charged
  // only once, so it's missing from the second bill below.
  const first = 1200 + 2060.3 + 0.18 * 90 + 199 * 1.18;
  // The bill is dated yesterday, so 19 days from today is 20 days after the bill date.
  expect(who.bill).toMatchObject({ statementState: 'GENERATED', dueDate: daysFromNow(19) });
  expect(who.bill.tad).toBeCloseTo(first);
  const days = who.transactions.map(({ transactionDateTime }) => transactionDateTime.slice(0, 10));
  // Dates in the form YYYY-MM-DD sort correctly as strings. Today's purchases have moved back a
  // month, so they lie before the bill date.
  expect(days.every((day) => day <= who.bill.billDate)).toBe(true);

  // Paying in full keeps interest and late fees off the second bill, which then contains just the
  // second EMI.
  book(who, { ...payBill, amount: who.bill.tad });
  expect(who).toMatchObject({ outstanding: 0, bill: { statementState: 'FULLY_PAID' } });

  closeMonth(who);
  expect(who.bill.tad).toBeCloseTo(2060.3 + 0.18 * 60.45);
  // The first `closeMonth` stores no earlier bill, because the state was still 'NOT_GENERATED'.
  expect(who.earlierBills).toHaveLength(1);

  // The second bill is left unpaid here, so `chargeForDelay` adds interest and a late fee to the
  // third.
  closeMonth(who);
  expect(who.emis[0].status).toBe('COMPLETED');
  // The unpaid amount is also on the next bill. The principal of all EMIs adds up to exactly the price of the purchase.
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

test('if a month passes on the 31st, today’s purchases are on the new bill, and a 5X bonus moves to the previous month', () => {
  // Months count from 0, so this is noon on 31 December. The clock must be set before any dates
  // are created.
  jest.useFakeTimers({ now: new Date(2026, 11, 31, 12) });
  const who = person({ cards: [card()] });
  book(who, { merchant: 'Sahyadri Books', amount: 1200, transactionDateTime: '2026-12-30T18:00:00' });
  book(who, { merchant: 'Blue Lantern Cafe', amount: 250 });
  book(who, { merchant: FIVE_X, amount: 0, bonusPoints: 700 });
  // The billing period ends on the 30th. 31 December would become 30 November, which belongs to
  // the bill before, so `monthBefore` makes it 1 December. The purchase of 30 December simply
  // becomes 30 November.
  closeMonth(who);
  jest.useRealTimers();
  expect(who.bill.billDate).toBe('2026-12-30');
  // `toMatchObject` also compares the length of arrays, so this proves that the 5X bonus isn't
  // listed as a transaction.
  expect(who.transactions).toMatchObject([
    { merchant: 'Blue Lantern Cafe', transactionDateTime: '2026-12-01T12:00:00' },
    { merchant: 'Sahyadri Books', transactionDateTime: '2026-11-30T18:00:00' },
  ]);
  // The field `date` isn't in `purchaseDates`, so the bonus stays on 30 November instead of moving
  // to 1 December.
  expect(who.rewards.bonuses).toMatchObject([{ bonusType: FIVE_X, date: '2026-11-30' }]);
});

test('if several months pass, a purchase at the end of a month stays on its bill, and its order and points have the same date', () => {
  jest.useFakeTimers({ now: new Date(2027, 3, 29, 12) });
  const who = person({ cards: [card()] });
  book(who, { merchant: 'Sahyadri Books', amount: 1200, pointsSpent: 400 });
  // The order isn't stored in the customer, so it's passed as `kept`. Its date is a number, which
  // tests the timestamp branch of `moveMonthBack`.
  const order = { createdAt: Date.now() };
  closeMonth(who, [], order);
  closeMonth(who, [], order);
  jest.useRealTimers();
  // The billing periods end on the 28th.
  expect(who.transactions.at(-1)).toMatchObject({ transactionDateTime: '2027-03-01T12:00:00' });
  expect(who.rewards.used).toMatchObject([{ redemptionDate: '2027-03-01T12:00:00' }]);
  // The timestamp first loses 31 days, from 29 April to 29 March, and then 28 days, to 1 March.
  expect(new Date(order.createdAt)).toEqual(new Date(2027, 2, 1, 12));
});

test('the simulated bank’s `closeMonth` makes the automatic payments that are due in the month', () => {
  // After the first `closeMonth`, the start is three months and ten days ago, so the quarterly
  // payment is due in that month but not in the next.
  const startdate = monthsAfter(daysFromNow(-10), -2);
  const yearly = (mandate_id: string, amount: number) =>
    waitingMandate({ mandate_id, merchant: mandate_id, amount, frequency: 'YEARLY' });
  const who = person({
    cards: [card()],
    outstanding: 800,
    bill: bill({ tad: 800, mad: 40 }),
    billMandate: billMandate({ debits: [] }),
    mandates: [
      cardMandate({ mandate_id: 'monthly', merchant: 'monthly', amount: 100, startdate }),
      cardMandate({ mandate_id: 'quarterly', merchant: 'quarterly', amount: 300, startdate, interval: 3 }),
      yearly('allowed', 5000),
      yearly('unanswered', 7000),
    ],
  });
  // Index 2 is the mandate 'allowed'. 'unanswered' gets no answer, so its 7000 must not appear
  // among the payments.
  Object.assign(who.mandates[2].debit ?? {}, { answer: 'SUCCESS' });
  // New transactions are at the front, so this cuts off the known ones at the end. If none were
  // known, `-known` would select nothing, and `undefined` selects the whole list instead.
  const paidIn = () => {
    const known = who.transactions.length;
    closeMonth(who);
    return who.transactions.slice(0, -known || undefined).map(({ merchant, amount }) => [merchant, amount]);
  };

  // Maps are compared regardless of order, so the test doesn't depend on the order of the
  // payments.
  expect(new Map(paidIn() as [string, number][])).toEqual(
    new Map([
      ['Bill payment', 800],
      ['monthly', 100],
      ['quarterly', 300],
      ['allowed', 5000],
    ]),
  );
  // 100 + 300 + 5000. The previous 800 has been paid automatically.
  expect(who.bill.tad).toBe(5400);
  expect(new Map(paidIn() as [string, number][])).toEqual(
    new Map([
      ['Bill payment', 5400],
      ['monthly', 100],
    ]),
  );
  expect(who).toMatchObject({
    outstanding: 100,
    billMandate: { debits: [{ amount: 5400 }, { amount: 800 }] },
  });
});

// Unpaid: 1000 + 35 interest + 500 late fee = 1535. With the minimum paid, 950 + 33.25 interest =
// 983.25, without a late fee.
test.each([
  ['nothing', 0, { tad: 1535, leftBefore: 1000 }],
  ['the minimum', 50, { tad: 983.25, leftBefore: 950 }],
  ['all', 1000, { tad: 0, leftBefore: 0 }],
])(
  'if the customer has paid %s of a bill, the next bill includes any unpaid amount, with interest and fees',
  (_, paid, next) => {
    const who = person({ cards: [card()], outstanding: 1000, bill: bill({ tad: 1000, mad: 50 }) });
    if (paid > 0) book(who, { ...payBill, amount: paid });
    closeMonth(who);
    expect(who.bill).toMatchObject(next);
  },
);

test.each([
  ['is being settled', { settlement: runningSettlement(1000) }],
  ['is paid in parts', { repaymentConsent: { offerType: 'MULTISHOT' } }],
])(
  'during a settlement or a repayment in parts, the next bill comes only after the full payment (the overdue bill %s)',
  (_, agreed) => {
    const late = { statementState: 'OVERDUE', tad: 10000, everB2: true } as const;
    const who = person({ ...agreed, outstanding: 10000, bill: bill({ ...late, dueDate: daysFromNow(-40) }) });
    closeMonth(who);
    expect(who).toMatchObject({ ...agreed, outstanding: 10000, bill: late });
    // `closeMonth` returns early but still postpones the next bill to a month after yesterday.
    expect(who.bill.nextBillDate > daysFromNow(0)).toBe(true);
    book(who, { ...payBill, amount: 10000 });
    closeMonth(who);
    // `everB2` is false again because `setBill` creates a new bill object instead of updating the
    // overdue one.
    expect(who.bill).toMatchObject({ statementState: 'GENERATED_NO_SPENDS', tad: 0, everB2: false });
  },
);

test.each([
  ['in one payment', { repaymentOffers: everyOffer(10000, 500) }, 6000],
  ['by the month', { settlement: runningSettlement(1000) }, 3600],
])(
  'if a settlement is paid %s, the remaining dues are cancelled only after the agreed amount is fully paid',
  (_, agreed, left) => {
    const who = person({ ...agreed, outstanding: 10000, bill: bill({ tad: 10000, mad: 500 }) });
    // `amount` is this payment alone, and `paid` is the total so far. One rupee is still missing,
    // so nothing may be cancelled yet.
    settleDues(who, { amount: left - 1, paid: left - 1, kind: 'STTL' });
    expect(who.outstanding).toBe(10000);
    settleDues(who, { amount: 1, paid: left, kind: 'STTL' });
    expect(who).toMatchObject({ outstanding: 0, bill: { statementState: 'FULLY_PAID' } });
  },
);
