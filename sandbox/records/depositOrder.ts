import { BACK } from '../sdkPages';
import { moveOn } from './application';
import { formatLocalTime } from './dates';
import type { Person } from './person';
import { addDeposit, receiveTopUp } from './topUp';

interface End {
  state: 'CREATED' | 'SUCCESS' | 'FAILED' | 'ABORTED' | 'REFUNDED';
  /** Time until the backend knows the result of the payment, in milliseconds. Until then, the payment is pending. */
  after?: number;
  /**
   * Error that the payment gateway's page reports to the app. The payment itself can still be successful, for example
   * if the customer pays and then closes the page.
   */
  error?: string;
}

const A_DAY = 24 * 60 * 60 * 1000;

/** Results of the payment gateway's simulated checkout. Each key is the label of a button there. */
export const checkoutEnds: Readonly<Record<string, End>> = {
  Pay: { state: 'SUCCESS' },
  'Pay, known in 8 seconds': { state: 'SUCCESS', after: 8000 },
  'Pay, known tomorrow': { state: 'SUCCESS', after: A_DAY },
  'Pay, then close': { state: 'SUCCESS', error: 'Payment cancelled by the user' },
  'Pay, but read that it failed': { state: 'SUCCESS', error: 'Payment failed' },
  'Pay, and get it back': { state: 'REFUNDED' },
  'Fail at the bank': { state: 'FAILED' },
  'Give up at the bank': { state: 'ABORTED' },
  [BACK]: { state: 'CREATED', error: 'Payment cancelled by the user' },
};

/** Payment for a fixed deposit. The payment gateway stores these payments. */
export interface DepositOrder {
  txnId: string;
  amount: number;
  isTopUp: boolean;
  /** Result of the payment. Undefined until the customer has paid or cancelled. */
  end?: { state: End['state']; knownAt: number; paidAt: string };
  /** True after the backend has added the amount to the fixed deposit. */
  isBooked?: boolean;
  /** Bank's reference number (UTR) of the refund. */
  utr?: string;
}

/** Returns the payments that were charged and not refunded. */
export const chargesOf = ({ depositOrders }: Person): DepositOrder[] =>
  depositOrders.filter(({ end }) => end?.state === 'SUCCESS');

export function endOrder(order: DepositOrder, { state, after = 0 }: End): void {
  if (state !== 'CREATED') order.end = { state, knownAt: Date.now() + after, paidAt: formatLocalTime() };
}

/**
 * Returns the status of a payment for a fixed deposit. If the payment was successful, the first call also creates the
 * deposit.
 */
export function stateOfOrder(person: Person, order: DepositOrder): End['state'] | 'PENDING' {
  const { end, isBooked, amount, isTopUp } = order;
  if (!end) return 'CREATED';
  if (Date.now() < end.knownAt) return 'PENDING';
  if (end.state === 'SUCCESS' && !isBooked) {
    order.isBooked = true;
    if (isTopUp) receiveTopUp(person, amount);
    else settleDeposit(person);
  }
  return end.state;
}

/** Marks the applicant's fixed deposit as paid. The customer can pay in the app, or directly at the bank. */
export function settleDeposit(person: Person): void {
  const { deposit } = person.application;
  if (!deposit || deposit.isPaid) return;
  addDeposit(person, deposit.amount, deposit.interestRate);
  moveOn(person, { deposit: { ...deposit, isConfirmed: true, isPaid: true } });
}
