import { Hono } from 'hono';
import { onBankDay } from '../bankDay';
import { on } from '../handlers';
import { daysFromNow } from '../records/dates';
import { book } from '../records/ledger';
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

/** Endpoints that the support chat calls. The chat identifies customers by their support chat token. */
export const disputeDesk = new Hono();

/**
 * Raises a dispute about the purchase or UPI payment that the customer has selected, or else about the latest purchase
 * without a dispute. Returns the chat's reply. Disputes about UPI payments aren't in the app's list of disputes.
 */
disputeDesk.post('/:token', (c) => {
  const person = allPeople().find(({ customerNo }) => c.req.param('token') === `chat-${customerNo}`);
  if (!person) return c.notFound();
  const known = disputesOf(person);
  const asked = c.req.query('purchase');
  const earlier = asked && known.find(({ transactionId }) => transactionId === asked);
  if (earlier)
    return c.json({
      text: `You have already raised a dispute about this purchase. Its number is ${earlier.disputeNumber}.`,
    });
  const upiPayment = paymentsOf(person).find(({ gatewayTransactionId }) => gatewayTransactionId === asked);
  if (upiPayment) {
    lastNumber += 1;
    return c.json({
      text: `We’re checking your payment to ${upiPayment.payeeName}. Your dispute number is ${lastNumber}.`,
    });
  }
  const purchase = person.transactions.find(
    (each) =>
      isSpend(each) &&
      (!asked || each.transactionId === asked) &&
      !known.some(({ transactionId }) => transactionId === each.transactionId),
  );
  if (!purchase) return c.json({ text: 'You have no purchase that you can dispute.' });
  const { transactionId, merchant, category, amount } = purchase;
  lastNumber += 1;
  known.unshift({
    disputeNumber: String(lastNumber),
    merchantName: merchant,
    disputeCreateDate: daysFromNow(0),
    disputeAmount: amount,
    status: 'active',
    category,
    stages: [
      { title: 'We have your dispute', date: daysFromNow(0) },
      { title: 'We have asked the merchant’s bank' },
      { title: 'The amount has been refunded to your card' },
    ],
    transactionId,
  });
  return c.json({
    text: `We’re checking your purchase at ${merchant}. Your dispute number is ${lastNumber}.`,
  });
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
