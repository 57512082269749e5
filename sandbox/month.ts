import { randomUUID } from 'node:crypto';
import type { PushMessage } from '../platform/push';
import { hasBegunPlan } from './answers/repaymentPlans';
import { bankDay } from './bankDay';
import { type Bill, billNews } from './records/bill';
import { closeMonth } from './records/billing';
import { card } from './records/card';
import { cardStart, type Person } from './records/person';
import { accountOf, shareOf } from './records/sharedAccount';
import { allDataOf, allPeople } from './state';

/** Number of working days in a simulated month. This is enough for banks and couriers to complete all pending work. */
const WORKING_DAYS = 5;

interface Month {
  customerNo: string;
  bill: Bill;
  message: PushMessage;
  /**
   * Month in which each customer's first card was issued, by customer number. The app must update this month, because
   * `passMonth` moves it one month back.
   */
  starts: Record<string, ReturnType<typeof cardStart>>;
}

/** Simulates that a month passes for an account, including the account's add-on cards. */
export function passMonth(person: Person): Month {
  const holder = accountOf(person);
  const relatives = allPeople().filter((each) => shareOf(each)?.holder === holder);
  const everybody = [holder, ...relatives];
  for (let day = 0; day < WORKING_DAYS; day++) everybody.forEach(bankDay);
  const isFirst = holder.bill.statementState === 'NOT_GENERATED';
  // Without the first payment, the customer's consent to a repayment plan expires, so that `closeMonth` creates a bill.
  if (!hasBegunPlan(holder)) holder.repaymentConsent = undefined;
  closeMonth(holder, relatives, everybody.map(allDataOf));
  if (isFirst) offerLimitAndRupayCard(holder);
  const { bill, customerNo } = holder;
  const inInbox = holder.inbox.find(({ ctaLink2 }) => ctaLink2 === 'QuorvelStatement');
  if (inInbox) Object.assign(inInbox, billNews(bill), { read: false });
  const starts = Object.fromEntries(everybody.map((each) => [each.customerNo, cardStart(each)]));
  return { bill, customerNo, message: billMessage(bill), starts };
}

/** Offers the customer a higher credit limit and a RuPay card, as the bank does after the first month. */
function offerLimitAndRupayCard(person: Person): void {
  const { cards, creditLimit, customerNo, mobile } = person;
  if (cards.length === 0) return;
  person.offeredLimit ??= Math.ceil(creditLimit / 3 / 10_000) * 10_000 + creditLimit;
  if (cards.some(({ network }) => network === 'RUPAY')) return;
  person.isSwitchLive = true;
  cards.push(
    card({
      cardToken: `ct-r-${customerNo}`,
      network: 'RUPAY',
      number: `652111${mobile}`,
      virtual: true,
      cardStatus: 'NOT_CREATED',
      cardLevelType: 'FLOATER',
    }),
  );
}

const billMessage = (bill: Bill): PushMessage => ({
  messageId: randomUUID(),
  data: {
    notificationType: 'bill',
    redirectionType: 'SCREEN',
    redirectionValue: 'QuorvelStatement',
    notifee: JSON.stringify({ id: 'bill', ...billNews(bill) }),
  },
});
