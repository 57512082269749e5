/*
 * Checks that every kind of booking keeps a customer's balance, available credit, points and bill
 * consistent. Each test starts with a new customer from `spender`, applies bookings that change
 * this customer in place, and compares the result with amounts worked out by hand. The two tables
 * run one booking scenario per row: the first covers the account as a whole, the second the bill's
 * repayments and minimum payment. The other tests cover the statement and add-on cards.
 */
import { bill, billedSummary, remainingDue, remainingMinimum, sumOf } from './bill';
import { closeMonth } from './billing';
import { card } from './card';
import { familyMember } from './familyMember';
import { availableOf, billPayment, book, payByMonth, redeem, waiveRemainingDues } from './ledger';
import { type Person, person } from './person';
import { shareAccount } from './sharedAccount';

/** Returns a test customer with an unpaid bill of ₹ 1,000. */
const spender = (): Person =>
  person({
    cards: [card()],
    creditLimit: 50000,
    outstanding: 1000,
    rewardPoints: 500,
    bill: bill({ tad: 1000, mad: 50 }),
  });

/**
 * Earns 120 points, one for every ₹ 50, so a customer with 500 points has 620 after this purchase.
 */
const shop = { merchant: 'Sahyadri Books', amount: 6000 };

// The available credit is the limit minus the outstanding amount: 50,000 − 7,000 = 43,000 after
// the purchase. In EMIs, the purchase isn't added to the outstanding amount but still uses the
// limit: 50,000 − 1,000 − 6,000 = 43,000. Purchases leave the amount due at 1,000. When paying the
// bill, ten points are worth ₹ 1, so 250 points reduce it to 975.
test.each<
  [string, (who: Person) => void, outstanding: number, available: number, points: number, due: number]
>([
  ['a purchase', (who) => book(who, shop), 7000, 43000, 620, 1000],
  [
    'a purchase paid partly with points',
    (who) => book(who, { ...shop, pointsSpent: 300 }),
    7000,
    43000,
    320,
    1000,
  ],
  [
    'a purchase paid with points alone',
    (who) => book(who, { ...shop, amount: 0, pointsSpent: 300 }),
    1000,
    49000,
    200,
    1000,
  ],
  ['a purchase that earns no points', (who) => book(who, { ...shop, points: 0 }), 7000, 43000, 500, 1000],
  ['a purchase in EMIs', (who) => book(who, { ...shop, instalments: 6 }), 1000, 43000, 620, 1000],
  [
    'a refund',
    (who) => {
      const { transactionId: originalTxnId } = book(who, { ...shop, pointsSpent: 300 });
      // The refund returns the 300 points spent and takes back the 120 earned: 500 + 120 − 300 =
      // 320, then 320 + 300 − 120 = 500.
      book(who, { ...shop, type: 'credit', originalTxnId, pointsSpent: 300 });
    },
    ...([1000, 49000, 500, 1000] as const),
  ],
  [
    'a refund of half a purchase that earned no points',
    (who) => {
      const { transactionId: originalTxnId } = book(who, { ...shop, points: 0 });
      // The original purchase earned nothing, so the refund must not take any points. Without the
      // link in `originalTxnId`, nothing here would tell the refund about that.
      book(who, { ...shop, amount: 3000, type: 'credit', originalTxnId });
    },
    ...([4000, 46000, 500, 1000] as const),
  ],
  [
    'a refund of a purchase in EMIs',
    (who) => {
      const { transactionId: originalTxnId } = book(who, { ...shop, instalments: 6 });
      // The refund itself doesn't mention instalments. It must free the 6,000 of the limit and
      // leave the outstanding amount at 1,000, which never included the purchase.
      book(who, { ...shop, type: 'credit', originalTxnId });
    },
    ...([1000, 49000, 500, 1000] as const),
  ],
  [
    'a part payment of the bill',
    (who) => book(who, { merchant: 'Bill payment', amount: 600, type: 'credit', repayment: true }),
    ...([400, 49600, 500, 400] as const),
  ],
  ['a bill payment with points', (who) => redeem(who, 250, 'Paid off the bill'), 975, 49025, 250, 975],
])(
  'the card’s balance, points and bill are correct after %s',
  (_, move, outstanding, available, points, due) => {
    // Created inside the test because `move` changes the customer. A shared customer would carry
    // the amounts of one row into the next.
    const who = spender();
    move(who);
    expect(who).toMatchObject({ outstanding, rewardPoints: points });
    expect([availableOf(who), remainingDue(who.bill)]).toEqual([available, due]);
  },
);

const inEmis = (amount: number) => ({ merchantName: 'Card bill', category: 'BILL', amount });
// Only payments, in money or points, count as repayments and reduce the minimum: 50 − 20 = 30. A
// refund of 400 reduces the amount due to 600 but leaves the minimum at 50. After a refund of 990,
// only 10 is due, so the minimum drops to 10, as it can't exceed the amount due.
test.each<[string, (who: Person) => void, repayments: number, due: number, minimum: number]>([
  ['a payment', (who) => book(who, billPayment(20)), 20, 980, 30],
  ['a payment with points', (who) => redeem(who, 200, 'Paid off the bill'), 20, 980, 30],
  ['a refund', (who) => book(who, { ...shop, amount: 400, type: 'credit' }), 0, 600, 50],
  [
    'a refund of almost the whole bill',
    (who) => book(who, { ...shop, amount: 990, type: 'credit' }),
    0,
    10,
    10,
  ],
  ['a conversion to EMIs', (who) => payByMonth(who, inEmis(1000), 3), 0, 0, 0],
  ['the cancellation of the dues', waiveRemainingDues, 0, 0, 0],
])(
  'the bill counts only payments as repayments, and asks for the correct amounts after %s',
  (_, move, repayments, due, minimum) => {
    const who = spender();
    move(who);
    const summary = billedSummary(who.bill);
    expect(summary).toMatchObject({ repayments, remainingDue: due });
    // Needs its own check, because `toMatchObject` ignores additional properties.
    expect(summary).not.toHaveProperty('deducted');
    expect(remainingMinimum(who.bill)).toBe(minimum);
  },
);

test('the statement doesn’t list a purchase that was paid entirely with reward points', () => {
  const who = spender();
  book(who, shop);
  book(who, { merchant: 'Paid with points', amount: 0, pointsSpent: 100 });
  expect(who.transactions.map(({ merchant, amount }) => [merchant, amount])).toEqual([
    ['Sahyadri Books', 6000],
  ]);
  // The purchase isn't lost: it appears in the history of used points instead, under the
  // merchant's name.
  expect(who.rewards.used.map(({ displayText }) => displayText)).toEqual(['Paid with points']);
});

test('purchases with an add-on card are added to the main card holder’s bill', () => {
  const [holder, member] = [spender(), person({ firstName: 'Neel', cardHolderToken: 'ch-17' })];
  // Must come before the purchase, because it links the two accounts.
  shareAccount(member, { holder, member: familyMember({ firstName: 'Neel', monthlyLimit: 10000 }) });
  book(member, shop);
  // The holder owes the 6,000 as well, but the 120 points go to the member. The member's available
  // credit comes from the monthly limit: 10,000 − 6,000 = 4,000.
  expect([holder.outstanding, availableOf(holder), holder.rewardPoints]).toEqual([7000, 43000, 500]);
  expect([member.outstanding, availableOf(member), member.rewardPoints]).toEqual([6000, 4000, 120]);
  // The holder's copy names the member as `spender`, and `realId` is the member's
  // `cardHolderToken`.
  expect(holder.transactions).toMatchObject([{ ...shop, spender: { firstName: 'Neel', realId: 'ch-17' } }]);
  expect(member.transactions).toMatchObject([shop]);
});

test('the transactions on the statement add up to the amount that the customer owes', () => {
  const who = spender();
  const { transactionId: originalTxnId } = book(who, { ...shop, instalments: 3 });
  // Closing the month between purchase and refund makes the refund apply to instalments that have
  // already passed a billing date.
  closeMonth(who);
  redeem(who, 250, 'Paid off the bill');
  book(who, { ...shop, type: 'credit', originalTxnId });
  const listed = who.transactions.map(({ type, amount }) => (type === 'credit' ? -amount : amount));
  // The 1,000 is the opening balance from `spender`, which has no transaction of its own. Credits
  // count as negative amounts.
  expect(sumOf(1000, ...listed)).toBe(who.outstanding);
});
