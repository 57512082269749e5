/*
 * Tests how the simulated backend behaves as time passes. `passMonth` runs several working days
 * and closes the month, while `bankDay` runs a single day where a test needs to see the state in
 * between. The tests change the customer records directly and then check the same objects, or what
 * the simulated API returns for them. Values that the simulation overwrites are therefore read
 * before the time moves on.
 */
import { getMoney } from '../ui/money/getMoney';
import { bankDay } from './bankDay';
import { company } from './company';
import { passMonth } from './month';
import { signInAtOnce } from './phones';
import { application, moveOn } from './records/application';
import { billPayment, book } from './records/ledger';
import { personNamed } from './state';

test('the simulated backend offers a new test customer a RuPay card after one simulated month', () => {
  const who = personNamed('9812345678');
  moveOn(who, application({ isOfferTaken: true, hasCard: true, isCardActive: true }));
  expect([who.cards.length, who.offeredLimit]).toEqual([1, null]);
  book(who, { merchant: 'Sahyadri Books', amount: 1200 });
  const { message } = passMonth(who);
  // `notifee` is a JSON string, so the test looks for the text inside it instead of comparing
  // fields.
  expect(message.data?.notifee).toContain('₹ 1,200.00 is due by');
  expect(who.cards[1]).toMatchObject({ network: 'RUPAY', cardStatus: 'NOT_CREATED' });
  // A third of the limit, rounded up to the next 10,000, is added. A limit of 100,000 would become
  // 140,000.
  expect(who.offeredLimit).toBeGreaterThan(who.creditLimit);
  // `passMonth` fills this field only if it is null. Without the reset, the old offer would still
  // be there after the second month, and the test couldn't tell whether a new one had been made.
  who.offeredLimit = null;
  passMonth(who);
  expect([who.cards.length, who.offeredLimit]).toEqual([2, null]);
});

// The first two columns fill the title, and the second is also the expected result. The last two
// select the customer and the kind of plan.
test.each([
  ['chosen EMIs', 'a new bill', 'kunal', 'EMI'],
  ['accepted a repayment plan, but not made the down payment', 'a new bill', 'shobha', 'MULTISHOT'],
  ['accepted a repayment plan without a down payment', 'no new bill', 'prakash', 'SETTLEMENT_MULTISHOT'],
])(
  'if a customer with an overdue bill has %s, the simulated backend creates %s after a month',
  (_, expected, name, offerType) => {
    const who = personNamed(name);
    // `passMonth` deletes this consent before it closes the month, unless `hasBegunPlan` accepts
    // it. This decides whether a new bill replaces the overdue one.
    who.repaymentConsent = { offerType };
    const { statementState } = passMonth(who).bill;
    expect(statementState === 'OVERDUE' ? 'no new bill' : 'a new bill').toBe(expected);
  },
);

test('if the customer hasn’t made the down payment for a bill’s EMI plan within a month, the plan never starts', () => {
  const sohail = personNamed('sohail');
  const before = sohail.emis.length;
  // The argument is evaluated first: the month passes, the consent expires, and only then is the
  // `mad` of the new bill paid. `bankDay` afterwards gives the bank the chance to act on this
  // payment.
  book(sohail, billPayment(passMonth(sohail).bill.mad));
  bankDay(sohail);
  expect(sohail.emis).toHaveLength(before);
});

test('after a simulated month, the inbox has an unread message about the new bill', () => {
  const asha = personNamed('asha');
  // Leaves the bill message as the only unread one. `passMonth` rewrites the message that links to
  // the statement and marks it as unread again.
  for (const message of asha.inbox) message.read = true;
  const { tad } = passMonth(asha).bill;
  const unread = asha.inbox.filter(({ read }) => !read);
  expect(unread).toMatchObject([
    { title: 'Your bill is ready', body: expect.stringContaining(getMoney(tad)) },
  ]);
});

test('the simulated bank refunds a purchase two working days after the customer has disputed it in the support chat', async () => {
  const vikram = personNamed('vikram');
  const { session, customerNo } = signInAtOnce(vikram);
  const { merchant, amount, transactionId } = vikram.transactions[0];
  // Keeps the number, because the refund changes `vikram.outstanding` later.
  const before = vikram.outstanding;
  const dispute = async (query = '') => {
    const url = `/sandbox/disputes/chat-${customerNo}${query}`;
    return (await (await company.request(url, { method: 'POST' })).json()).text;
  };
  // This first request already raises the dispute, so the next one, which names the same purchase,
  // is turned down.
  expect(await dispute()).toContain(merchant);
  expect(await dispute(`?purchase=${transactionId}`)).toContain('You have already raised a dispute');
  const listed = async () => {
    const headers = { 'authorization-info': session };
    return (await (await company.request('/quorvel/bff/app/v1/disputes', { headers })).json()).disputes;
  };
  expect(await listed()).toMatchObject([{ merchantName: merchant, status: 'active' }]);
  // One day at a time, because `passMonth` would skip the state after the first day, when nothing
  // is refunded yet.
  bankDay(vikram);
  expect(vikram.outstanding).toBe(before);
  bankDay(vikram);
  expect(await listed()).toMatchObject([{ status: 'resolved' }]);
  expect(vikram.outstanding).toBe(before - amount);
});
