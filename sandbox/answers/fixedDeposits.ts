/*
 * Takes a top-up from offer to new credit limit, with the state in `person.topUp` and the payments
 * in `person.depositOrders`. The app gets a token with the offer and must send it back to confirm
 * an amount. The status is then worked out from the orders and the progress at each request, and a
 * bank day completes what is pending.
 */
import { onBankDay } from '../bankDay';
import { on, onOpen, reply } from '../handlers';
import { helpPage } from '../helpPage';
import { stateOfOrder } from '../records/depositOrder';
import { listedDeposit } from '../records/fixedDeposit';
import type { Person } from '../records/person';
import {
  finishTopUp,
  isTopUpTaken,
  limitWith,
  listsEarly,
  MAX_TOP_UP,
  MIN_TOP_UP,
  multiplierOf,
  topUpOf,
} from '../records/topUp';
import { depositAccount } from './bankAccounts';
import { closedDepositsOf } from './oldCards';

// Simulates the backend endpoints for the fixed deposits that secure a card, and for top-ups of the deposit to increase
// the credit limit.

on('fdDetails', 'GET', ({ person, headers }) => ({
  accountInquiry: closedDepositsOf(person, headers) ?? person.fixedDeposits.map(listedDeposit),
}));

onBankDay((person) => {
  finishTopUp(person);
  for (const each of person.fixedDeposits) if (each.status === 'PENDING') each.status = 'SUCCESS';
});

// Customers without a deposit get an empty object, not an error.
on('creditLimitIncEligibility', 'GET', ({ person }) =>
  person.fixedDeposits.length > 0
    ? {
        eligible: true,
        token: topUpOf(person).token,
        multiplier: multiplierOf(person),
        accountNumber: depositAccount.accountNumber,
        ifsc: depositAccount.ifsc,
        offerConditions: ['Your limit increases once the FD is opened.'],
        minAmount: MIN_TOP_UP,
        maxAmount: MAX_TOP_UP,
      }
    : {},
);

const MAX_CREDIT_LIMIT = 150_000;

on<{ additionalFDAmount: number; token: string }>('confirmTopUP', 'POST', ({ person, body }) => {
  const { additionalFDAmount: newFDAmount, token } = body;
  const topUp = topUpOf(person);
  // The top-up amount can't be changed after the payment has arrived.
  if (token !== topUp.token || topUp.progress || !isTopUpTaken(newFDAmount)) return reply(400, {});
  // Tests the limit that would result, not the top-up itself. Exactly 150,000 is allowed. A
  // refusal is a normal response with `success: false`, and the stored top-up stays as it was.
  if (limitWith(person, newFDAmount) > MAX_CREDIT_LIMIT) {
    const errorMsg = 'Your credit limit can’t be more than ₹ 1,50,000';
    return { result: { success: false, errorMessage: { errorMsg } }, newFDAmount };
  }
  Object.assign(topUp, { isConfirmed: true, amount: newFDAmount });
  return { result: { success: true }, newFDAmount };
});

/**
 * The order of the checks decides: progress outranks the latest top-up order, which outranks a
 * mere confirmation. After a refund, a confirmed top-up therefore still shows 'REFUNDED'.
 */
function topUpStatusOf(person: Person): string {
  const orders = person.depositOrders.filter(({ isTopUp }) => isTopUp);
  // Call `stateOfOrder` before reading `progress`, because `stateOfOrder` changes `progress` if a payment has arrived.
  const last = orders.map((order) => stateOfOrder(person, order)).at(-1);
  const { progress, isConfirmed } = person.topUp;
  if (progress) return progress === 'CREATED' ? 'FD_CREATED' : 'PAYMENT_RECEIVED';
  if (last === 'PENDING') return 'PAYMENT_PENDING';
  if (last === 'REFUNDED') return 'REFUNDED';
  if (isConfirmed) return 'FD_CONFIRMED_BY_CUSTOMER';
  return listsEarly(person) ? 'FD_TOPUP_PAYMENT_NOT_STARTED' : 'FD_NOT_CONFIRMED_BY_CUSTOMER';
}

on('fd_cli_status', 'GET', ({ person }) => {
  // Must run before `progress` is read below, because it can change it.
  const status = topUpStatusOf(person);
  const { topUp, creditLimit, depositOrders } = person;
  if (status === 'FD_CREATED') topUp.isSeen = true;
  // Falls back to the latest top-up order if no amount was confirmed.
  const newFDAmount = topUp.amount ?? depositOrders.findLast(({ isTopUp }) => isTopUp)?.amount;
  // Once the deposit is created, the credit limit is reported as it stands. Until then, the limit
  // is a forecast that includes the new amount.
  const newFDLimit = topUp.progress === 'CREATED' ? creditLimit : limitWith(person, newFDAmount ?? 0);
  return { status, newFDLimit, newFDAmount };
});

onOpen('liteFdTermsAndConditions', 'GET', () =>
  helpPage(
    ['Whose money is it?', 'Yours. The bank keeps it while it secures your card.'],
    [
      'When do I get it back?',
      'When you close the card. You get it with interest, after your card dues are taken from it.',
    ],
  ),
);
