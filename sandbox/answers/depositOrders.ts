/*
 * Takes a gateway payment from order to result: `paymentOrder` appends an order to
 * `person.depositOrders`, the `payDeposit` page ends it with the chosen outcome, and the status
 * and refund endpoints find it again by its id. Bank transfers take a separate path, through a
 * list per person that `sendTransfer` fills and the next simulated working day settles. Both paths
 * serve the first deposit and top-ups. A gateway order records which of the two it is for in
 * `isTopUp`, while a transfer is assigned when it is settled.
 */
import { shortMoney } from '../../ui/money/getMoney';
import { onBankDay } from '../bankDay';
import { on, reply } from '../handlers';
import { onSdk } from '../provider';
import { formatLocalTime } from '../records/dates';
import { checkoutEnds, endOrder, settleDeposit, stateOfOrder } from '../records/depositOrder';
import type { Person } from '../records/person';
import { isTopUpTaken, receiveTopUp } from '../records/topUp';
import { BACK } from '../sdkPages';
import { perPerson } from '../state';
import { depositAccount } from './bankAccounts';

// Simulates the backend endpoints for payments into fixed deposits, through the payment gateway or by bank transfer.

const orderOf = ({ depositOrders }: Person, txnId: string | null) =>
  depositOrders.find((order) => order.txnId === txnId);

/**
 * Returns the status of an applicant's payment for the fixed deposit if the payment or its refund is still pending.
 * Otherwise returns undefined.
 */
export function paymentStatusOf(person: Person): string | undefined {
  const orders = person.depositOrders.filter(({ isTopUp }) => !isTopUp);
  // Worked out before `isPaid` is read below, so that the check sees any change that
  // `stateOfOrder` makes to the person.
  const states = orders.map((order) => stateOfOrder(person, order));
  // The comparison with `false` also covers people without a deposit, for whom `isPaid` is
  // undefined.
  if (person.application.deposit?.isPaid !== false) return undefined;
  if (states.includes('PENDING')) return 'DEPOSIT_PENDING';
  // A refund counts as pending until it has a `utr`, which it gets on a simulated working day. A
  // pending payment takes precedence over a refund.
  return orders.some(({ end, utr }) => end?.state === 'REFUNDED' && !utr) ? 'DEPOSIT_REFUND' : undefined;
}

onBankDay((person) => {
  for (const order of person.depositOrders) {
    if (!order.end) continue;
    // Must come before the call of `stateOfOrder`, so that the state is worked out with the new
    // value.
    order.end.knownAt = 0;
    // `??=` keeps the first reference, so later working days don't change it. The order
    // `fd-asha-1` gets `SIBNfdasha1`, because `\W` removes the hyphens.
    if (stateOfOrder(person, order) === 'REFUNDED') order.utr ??= `SIBN${order.txnId.replace(/\W/g, '')}`;
  }
});

on('fdPaymentMethods', 'GET', () => ({ methods: ['UPI', 'NETBANKING', 'SMARTCOLLECT'] }));
on('fdAccountDetails', 'GET', () => depositAccount);

on('paymentOrder', 'GET', ({ person, query, headers }) => {
  const isTopUp = query.get('isTopUp') === 'true';
  const { deposit } = person.application;
  // Checked before the deposit, so an applicant who hasn't accepted the terms gets 412 even if
  // there is nothing to pay. Top-ups need no acceptance here.
  if (!isTopUp && headers.get('tncAccepted') !== 'true') return reply(412, {});
  // Status 226 means that the applicant doesn't have to pay anything.
  if (!isTopUp && (!deposit || deposit.isPaid)) return reply(226, {});
  // A top-up without `fdAmount` gives `Number(null)`, which is 0, and `isTopUpTaken` then decides
  // about it. For a first deposit, the check above ensures that there is a deposit, so the amount
  // comes from the record and not from the request.
  const amount = isTopUp ? Number(query.get('fdAmount')) : (deposit?.amount ?? 0);
  if (isTopUp && !isTopUpTaken(amount)) return reply(400, {});

  // Numbered by the length of the list: after two orders, the next one for asha is `fd-asha-3`.
  // Orders must therefore never be removed from the list, or an id could occur twice.
  const txnId = `fd-${person.name}-${person.depositOrders.length + 1}`;
  person.depositOrders.push({ txnId, amount, isTopUp });
  // The gateway gets the amount in paise, so ₹ 5,000 is sent as 500000, while the order itself
  // keeps rupees.
  const sdkPayload = {
    key: 'test',
    order_id: txnId,
    amount: amount * 100,
    currency: 'INR',
    name: 'Quorvel',
    callback_url: 'https://pay.example.com/back',
    notes: { customer: person.name },
  };
  return { txnId, sdkPayload };
});

on('paymentOrderStatus', 'GET', ({ person, query }) => {
  const order = orderOf(person, query.get('txnId'));
  if (!order) return reply(404, {});
  return {
    status: stateOfOrder(person, order),
    txnId: order.txnId,
    isOldFlow: person.product.bankCode === 'FED',
    date: order.end?.paidAt,
  };
});

on('fdRefundDetails', 'GET', ({ person, query }) => {
  const order = orderOf(person, query.get('orderId'));
  // Also covers unknown orders and orders that haven't ended. The `orderId` of this endpoint is
  // the `txnId` of the others.
  if (order?.end?.state !== 'REFUNDED') return reply(404, {});
  const { txnId, amount, utr, end } = order;
  const capturedAt = new Date(end.paidAt).getTime();
  // `utr` is left out, rather than sent as undefined, until the refund has its reference.
  return { status: 'SUCCESS', txnId, amount: amount.toFixed(2), capturedAt, ...(utr && { utr }) };
});

onSdk<{ txnId: string }>('payDeposit', (person, { txnId }, [choice]) => {
  const order = orderOf(person, txnId);
  // An order that has ended can't be paid again. The app needs a new order for another attempt.
  if (!order || order.end) return { error: true, errorMessage: 'There is no such payment' };
  // The first call comes without a choice and returns the page to show. The call with the
  // customer's choice then ends the order.
  if (!choice) {
    // `BACK` isn't listed as a choice, but if it arrives as one, the lookup below treats it like
    // the others.
    const choices = Object.keys(checkoutEnds).filter((each) => each !== BACK);
    return { page: { title: shortMoney(order.amount), text: 'Your fixed deposit', choices } };
  }
  const end = checkoutEnds[choice];
  // Runs before the result is examined, so failed payments are recorded as well as successful
  // ones.
  endOrder(order, end);
  return end.error ? { error: true, errorMessage: end.error } : { payload: { status: 'paid' } };
});

interface Transfer {
  status: string;
  description: string;
  txnId: string;
  amount: number;
  date: string;
}

/**
 * Newest first. Each transfer starts as "In Progress" and becomes "Success" on the next simulated
 * working day.
 */
const transfersOf = perPerson((): Transfer[] => []);

/**
 * Simulates a bank transfer by the customer. Called when the app has shown the account details for the transfer. Only
 * one transfer can be pending.
 */
function sendTransfer(person: Person): void {
  const transfers = transfersOf(person);
  // The app can ask for the account details repeatedly without adding a second transfer while one
  // is pending.
  if (transfers.some(({ status }) => status === 'In Progress')) return;
  const { deposit } = person.application;
  transfers.unshift({
    status: 'In Progress',
    description: 'For your fixed deposit',
    txnId: `NEFT${transfers.length + 1}`,
    amount: deposit?.isPaid === false ? deposit.amount : (person.topUp.amount ?? 10_000),
    date: formatLocalTime(),
  });
}

on('fdVirtualAccountCreate', 'POST', ({ person }) => {
  sendTransfer(person);
  return {
    result: {
      virtualAccountNumber: `QVFD${person.mobile.slice(-7)}`,
      virtualAccountIfsc: 'SIBL0000099',
      beneficiaryName: `${person.firstName} ${person.lastName}`,
      virtualAccountType: 'Current',
      pennyDropAccountNumber: depositAccount.accountNumber,
    },
  };
});
on('fdBankTransferStatus', 'GET', ({ person }) => ({ transfers: transfersOf(person) }));

onBankDay((person) => {
  for (const transfer of transfersOf(person)) {
    if (transfer.status !== 'In Progress') continue;
    transfer.status = 'Success';
    // Decided by the deposit's state on this day: an unpaid first deposit is settled as a whole,
    // and otherwise the money is received as a top-up.
    if (person.application.deposit?.isPaid === false) settleDeposit(person);
    else receiveTopUp(person, transfer.amount);
  }
});
