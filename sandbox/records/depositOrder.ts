import { BACK } from '../sdkPages';
import { moveOn } from './application';
import { formatLocalTime } from './dates';
import type { Person } from './person';
import { addDeposit, receiveTopUp } from './topUp';

interface End {
  state: 'CREATED' | 'SUCCESS' | 'FAILED' | 'ABORTED' | 'REFUNDED';
  /** Milliseconds until the backend knows; "pending" before that. */
  after?: number;
  /** The app hears of a failure, whatever has become of the money. */
  error?: string;
}

const A_DAY = 24 * 60 * 60 * 1000;

/** How the gateway's checkout ends, by what the customer presses. */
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

/** Money for a deposit, as the gateway's books have it. */
export interface DepositOrder {
  txnId: string;
  amount: number;
  isTopUp: boolean;
  /** What the customer did at the gateway. */
  end?: { state: End['state']; knownAt: number; paidAt: string };
  /** The backend has acted on it. */
  isBooked?: boolean;
  /** The bank's reference of the transfer that brought the money back. */
  utr?: string;
}

/** What has left the customer's account for good. */
export const chargesOf = ({ depositOrders }: Person): DepositOrder[] =>
  depositOrders.filter(({ end }) => end?.state === 'SUCCESS');

export function endOrder(order: DepositOrder, { state, after = 0 }: End): void {
  if (state !== 'CREATED') order.end = { state, knownAt: Date.now() + after, paidAt: formatLocalTime() };
}

/** What the backend knows of an order by now. It acts on the money when that is first asked. */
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

/** The applicant's deposit is chosen and paid, here or at the bank itself. */
export function settleDeposit(person: Person): void {
  const { deposit } = person.application;
  if (!deposit || deposit.isPaid) return;
  addDeposit(person, deposit.amount, deposit.interestRate);
  moveOn(person, { deposit: { ...deposit, isConfirmed: true, isPaid: true } });
}
