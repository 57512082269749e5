/*
 * Starts bill payments and reports their state. `jusPayProcessPayment` has to come first, because
 * it stores the payment in the customer's `billPayments` under the `txnId` that the confirmation
 * and status calls look up. No handler here sets a result; they ask `stateOf` for it on each call.
 */
import { on, reply } from '../handlers';
import { preparedRequest } from '../provider';
import { billPayments, stateOf } from './billPage';

// Simulates the backend endpoints for bill payments and their status.

const SERVICE = 'in.juspay.hyperpay';

on('jusPayInitSdk', 'POST', ({ person }) => ({
  sdkPayload: preparedRequest(person, 'initiate', {}, SERVICE),
}));

interface Order {
  amount: number | string;
  additionalData?: { repaymentType: string };
}
on<Order>('jusPayProcessPayment', 'POST', ({ person, body }) => {
  const amount = Number(body.amount);
  // The negation also refuses NaN: an amount of "abc" fails here, whereas `amount <= 0` would let
  // it through.
  if (!(amount > 0)) return reply(400, { message: 'There is no amount' });
  const payments = billPayments(person);
  // With two payments in the map, the next id ends in 3. Ids stay unique only as long as no
  // payment is removed.
  const txnId = `t-${person.name}-${payments.size + 1}`;
  payments.set(txnId, {
    txnId,
    amount,
    repaymentType: body.additionalData?.repaymentType,
    bill: person.bill,
  });
  return { txnId, sdkPayload: preparedRequest(person, 'payBill', { txnId }, SERVICE) };
});

on<{ txnId: string }>('jusPayConfirmPayment', 'POST', ({ person, body }) => {
  const payment = billPayments(person).get(body.txnId);
  if (!payment) return reply(404);
  const { amount, repaymentType } = payment;
  const state = stateOf(person, payment);
  return {
    response: { state, amount, currency: 'INR', paymentMode: 'UPI', additionalData: { repaymentType } },
  };
});

for (const key of ['paymentStatus', 'jusPayStatusCheck'] as const)
  on(key, 'GET', ({ person, query }) => {
    const payment = billPayments(person).get(query.get('txnId') ?? '');
    return payment ? { rePaymentStatus: stateOf(person, payment) } : reply(404);
  });

on('jusPayCardDeleteSdk', 'POST', ({ person }) => ({
  sdkPayload: preparedRequest(person, 'deleteCards', {}, SERVICE),
}));

on('npaDetails', 'GET', ({ person }) => {
  // Two percent, rounded to paise: 1234.56 gives 2469.12, then 2469, then 24.69.
  const interest = Math.round(person.outstanding * 2) / 100;
  return {
    data: {
      billedENR: String(Math.round((person.outstanding - interest) * 100) / 100),
      npaAccrualInterestValue: interest,
      nonBilledENR: person.outstanding,
    },
  };
});
