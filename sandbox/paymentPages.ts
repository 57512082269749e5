import { Hono } from 'hono';
import { shortMoney } from '../ui/money/getMoney';
import { findLoan, type LoanWay, settleLoan } from './answers/loans';
import { findRent, type RentWay, settleRent } from './answers/rentPayments';
import { findOrder, type OrderWay, settleOrder } from './answers/storeOrders';
import { type Choice, PROVIDER } from './partnerPage';
import { allPeople } from './state';
import { page, plainPage } from './webPage';

// Simulated web pages of the payment gateway, and the pages that the payment gateway redirects to after a payment.

export const paymentPages = new Hono();

/**
 * Buttons of a payment page, by id. `way` is the result that the backend stores, `result` is the end of the URL that
 * the page redirects to.
 */
type Ends<Way> = Record<string, { text: string; way: Way; result: 'success' | 'fail' | 'cancel' }>;

const choicesOf = (ends: Ends<unknown>) =>
  Object.entries(ends).map(([name, { text }]): Choice<string> => [text, `?end=${name}`]);

/** Returns the page on which the customer pays or confirms an amount in rupees. */
const paymentPage = (amount: number, text: string, choices: Choice<string>[], script?: string) =>
  page({ partner: PROVIDER, title: shortMoney(amount), text, choices }, script);

const ends: Ends<OrderWay> = {
  pay: { text: 'Pay', way: 'paid', result: 'success' },
  wait: { text: 'The bank takes its time', way: 'waiting', result: 'success' },
  refund: { text: 'Pay, but it is sold out', way: 'refunded', result: 'success' },
  refuse: { text: 'The bank refuses', way: 'failed', result: 'fail' },
  // If the customer cancels the payment, the backend closes the order immediately.
  cancel: { text: 'Cancel', way: 'failed', result: 'cancel' },
};

paymentPages.get('/gateway/:order', (c) => {
  const orderNo = c.req.param('order');
  const { order } = findOrder(orderNo) ?? {};
  if (!order) return c.html(plainPage('There is no such order'), 404);
  // While the customer pays in a UPI app, the payment page polls this URL. As soon as the order is paid, the page
  // continues.
  if (c.req.query('state') !== undefined) return c.json({ isPaid: order.way === 'paid' });
  const end = ends[c.req.query('end') ?? ''];
  if (end) {
    settleOrder(orderNo, end.way);
    return c.redirect(`/sandbox/payments/arborpay/${end.result}`);
  }
  const upi = `upi://pay?pa=store@arborpay&pn=Quorvel%20Store&am=${order.netAmount}&tr=${orderNo}&cu=INR`;
  return c.html(
    paymentPage(
      order.netAmount,
      order.itemName,
      [...choicesOf(ends), ['Pay with a UPI app', upi], ['Nothing happens', '#']],
      `setInterval(async () => {
  const { isPaid } = await (await fetch('?state')).json();
  if (isPaid) location.href = '?end=pay';
}, 1000);`,
    ),
  );
});

const loanEnds: Ends<LoanWay> = {
  pay: { text: 'Confirm', way: 'paid', result: 'success' },
  wait: { text: 'The bank takes its time', way: 'waiting', result: 'success' },
  return: { text: 'Confirm, but the account refuses it', way: 'returned', result: 'success' },
  refuse: { text: 'The bank refuses', way: 'refused', result: 'fail' },
  cancel: { text: 'Cancel', way: 'refused', result: 'cancel' },
};

/** Page on which the customer confirms a loan, which is then charged to the card. */
paymentPages.get('/gateway/loan/:id', (c) => {
  const emiId = c.req.param('id');
  const { loan } = findLoan(emiId) ?? {};
  if (!loan) return c.html(plainPage('There is no such loan'), 404);
  const end = loanEnds[c.req.query('end') ?? ''];
  if (!end) return c.html(paymentPage(loan.amount, loan.category, choicesOf(loanEnds)));
  settleLoan(emiId, end.way);
  return c.redirect(`/sandbox/payments/payu/${end.result}`);
});

const rentEnds: Ends<RentWay> = {
  ...loanEnds,
  pay: { text: 'Pay', way: 'paid', result: 'success' },
  return: { text: 'Pay, but the landlord’s bank refuses it', way: 'returned', result: 'success' },
};

paymentPages.get('/gateway/rent/:order', (c) => {
  const orderNo = c.req.param('order');
  const { rent } = findRent(orderNo) ?? {};
  if (!rent) return c.html(plainPage('There is no such payment'), 404);
  const end = rentEnds[c.req.query('end') ?? ''];
  if (!end) return c.html(paymentPage(rent.totalAmount, 'Rent', choicesOf(rentEnds)));
  settleRent(orderNo, end.way);
  return c.redirect(`/sandbox/payments/payu/${end.result}`);
});

/** Page on which the customer approves a mandate, so that the merchant can debit the card automatically. */
paymentPages.get('/gateway/mandate/:mandate', (c) => {
  const mandate = allPeople()
    .flatMap(({ mandates }) => mandates)
    .find(({ mandate_id }) => mandate_id === c.req.param('mandate'));
  if (!mandate) return c.html(plainPage('There is no such mandate'), 404);
  return c.html(
    page({
      partner: PROVIDER,
      title: 'Allow automatic payments?',
      text: `${mandate.merchant}, ${shortMoney(mandate.debit?.amount ?? mandate.amount)}`,
      choices: [
        ['Allow', '/sandbox/payments/arborpay/success'],
        ['Cancel', '/sandbox/payments/arborpay/cancel'],
      ],
    }),
  );
});

paymentPages.all('/payments/:gateway/:result', (c) => c.html(plainPage('Back to the app …')));

paymentPages.get('/receipts/:order', (c) => {
  const orderNo = c.req.param('order').replace(/[^\w-]/g, '');
  return c.html(plainPage(`Receipt for ${orderNo}`, '<p>Paid with your Quorvel card</p>'));
});
