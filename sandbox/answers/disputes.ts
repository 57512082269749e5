import { Hono } from 'hono';
import { shortMoney } from '../../ui/money/getMoney';
import { onBankDay } from '../bankDay';
import { on } from '../handlers';
import { daysFromNow } from '../records/dates';
import { book } from '../records/ledger';
import type { Person } from '../records/person';
import { isSpend } from '../records/transaction';
import { allPeople, perPerson } from '../state';
import { paymentsOf } from './upiHistory';

// Simulates the backend endpoints for disputes about purchases. Customers raise disputes in the support chat.

interface DisputeRecord {
  /**
   * Dispute number, as a string or a number, because the backend returns both types. `disputeAmount` has both types
   * too.
   */
  disputeNumber: string | number;
  merchantName: string;
  disputeCreateDate: string;
  disputeAmount: string | number;
  status: 'active' | 'resolved' | 'rejected';
  category: string;
  /** Steps of the dispute. `date` is undefined for steps that aren't complete yet. */
  stages: { title: string; date?: string }[];
  /** Id of the disputed transaction. Undefined for sample disputes, which have no transaction in the sandbox. */
  transactionId?: string;
}

const raised = (days: number) => daysFromNow(-days);
const sudhas = (): DisputeRecord[] => [
  {
    disputeNumber: '71',
    merchantName: 'Matinee Tickets and More',
    disputeCreateDate: raised(4),
    disputeAmount: '499.00',
    status: 'active',
    category: 'ENTERTAINMENT',
    stages: [
      { title: 'We have your dispute', date: raised(4) },
      { title: 'We have asked the merchant’s bank', date: raised(2) },
      { title: 'The merchant’s bank replies' },
    ],
  },
  {
    disputeNumber: 64,
    merchantName: 'Coastal Air',
    disputeCreateDate: raised(60),
    disputeAmount: 12400.5,
    status: 'resolved',
    category: 'TRAVEL',
    stages: [
      { title: 'We have your dispute', date: raised(60) },
      { title: 'Resolved: the amount has been refunded to your card', date: raised(31) },
    ],
  },
  {
    disputeNumber: '58',
    merchantName: 'Himalaya Travels',
    disputeCreateDate: raised(95),
    disputeAmount: '3100',
    status: 'rejected',
    category: 'TRAVEL',
    stages: [
      { title: 'We have your dispute', date: raised(95) },
      { title: 'Rejected: the merchant has shown your signature', date: raised(70) },
    ],
  },
];

const disputesOf = perPerson(({ name }) => (name === 'sudha' ? sudhas() : []));

on('disputes', 'GET', ({ person }) => ({ disputes: disputesOf(person) }));

let lastNumber = 100;

/** Numbers of the disputes that a customer has raised in the support chat, by the id of the purchase or UPI payment. */
const numbersOf = perPerson(() => new Map<string, number>());

/**
 * Returns the purchase or UPI payment that the support chat asks about: the one with the id `asked`, or else the latest
 * purchase. Undefined if there is none, or if `asked` is the id of a fee or a refund.
 */
function subjectOf(person: Person, asked?: string) {
  const payment = paymentsOf(person).find(({ gatewayTransactionId }) => gatewayTransactionId === asked);
  if (payment) {
    const name = `your payment of ${shortMoney(Number(payment.amount))} to ${payment.payeeName}`;
    return { id: payment.gatewayTransactionId, name };
  }
  const purchase = person.transactions
    .filter((each) => isSpend(each) && each.category !== 'Fees & Charges')
    // Without `asked`, purchases of add-on card holders are left out, because the chat says "your purchase".
    .find(({ transactionId, spender }) => (asked ? transactionId === asked : !spender));
  if (!purchase) return undefined;
  const name = `your purchase of ${shortMoney(purchase.amount)} at ${purchase.merchant}`;
  return { id: purchase.transactionId, name, purchase };
}

/** Endpoints that the support chat calls. The chat identifies customers by their support chat token. */
export const disputeDesk = new Hono();

/**
 * GET returns the chat's question about a purchase or UPI payment. `disputable` is the id with which the chat can raise a
 * dispute. POST raises a dispute and returns the chat's reply. Disputes about UPI payments aren't in the app's list of
 * disputes.
 */
disputeDesk.on(['GET', 'POST'], '/:token', (c) => {
  const person = allPeople().find(({ customerNo }) => c.req.param('token') === `chat-${customerNo}`);
  if (!person) return c.notFound();
  const subject = subjectOf(person, c.req.query('purchase'));
  if (!subject) return c.json({});
  const { id, name, purchase } = subject;
  const earlier = numbersOf(person).get(id);
  if (earlier)
    return c.json({ text: `You have already raised a dispute about ${name}. Its number is ${earlier}.` });
  if (c.req.method === 'GET')
    return c.json({
      text: `Is something wrong with ${name}? I can raise a dispute for you.`,
      disputable: id,
    });
  lastNumber += 1;
  numbersOf(person).set(id, lastNumber);
  if (purchase)
    disputesOf(person).unshift({
      disputeNumber: String(lastNumber),
      merchantName: purchase.merchant,
      disputeCreateDate: daysFromNow(0),
      disputeAmount: purchase.amount,
      status: 'active',
      category: purchase.category,
      stages: [
        { title: 'We have your dispute', date: daysFromNow(0) },
        { title: 'We have asked the merchant’s bank' },
        { title: 'The amount has been refunded to your card' },
      ],
      transactionId: id,
    });
  return c.json({ text: `We’re checking ${name}. Your dispute number is ${lastNumber}.` });
});

/**
 * On each simulated working day, disputes move to their next step. At the last step, the merchant's bank refunds the
 * purchase.
 */
onBankDay((person) => {
  for (const dispute of disputesOf(person)) {
    const next = dispute.stages.find(({ date }) => !date);
    if (!dispute.transactionId || !next) continue;
    next.date = daysFromNow(0);
    if (next !== dispute.stages.at(-1)) continue;
    dispute.status = 'resolved';
    const { merchantName: merchant, disputeAmount, transactionId: originalTxnId } = dispute;
    book(person, { type: 'credit', merchant, amount: Number(disputeAmount), originalTxnId });
  }
});
