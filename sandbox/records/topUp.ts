import { sumOf } from './bill';
import { daysFromNow } from './dates';
import { fixedDeposit, isLiving } from './fixedDeposit';
import type { Person } from './person';

/**
 * Additional payment by which the customer increases the fixed deposit that secures the card. The bank creates another
 * deposit from the payment, and then increases the credit limit.
 */
export interface TopUp {
  /** Id of the top-up. The id exists before the customer accepts the offer to top up. */
  token: string;
  isConfirmed?: boolean;
  amount?: number;
  progress?: 'RECEIVED' | 'CREATED';
  /** True after the customer has seen that the top-up is complete. Only then can the customer start another top-up. */
  isSeen?: boolean;
}

export const MIN_TOP_UP = 2000;
export const MAX_TOP_UP = 100_000;
export const isTopUpTaken = (amount: number): boolean =>
  amount >= MIN_TOP_UP && amount <= MAX_TOP_UP && amount % 100 === 0;

/** Returns how many rupees of credit limit the customer gets for each rupee in fixed deposits. */
export function multiplierOf({ creditLimit, fixedDeposits }: Person): number {
  const total = sumOf(...fixedDeposits.filter(isLiving).map(({ current }) => current));
  return total > 0 ? Math.round((creditLimit / total) * 100) / 100 : 1.1;
}

export const limitWith = (person: Person, more: number): number =>
  Math.round(person.creditLimit + more * multiplierOf(person));

/**
 * Returns true if the bank lists a new deposit as soon as the payment has arrived. Other banks only list the deposit
 * after it is created.
 */
export const listsEarly = ({ product }: Person): boolean => product.bankCode === 'FED';

/**
 * Returns the customer's current top-up. Starts a new top-up if the customer has seen that the last one is complete.
 */
export function topUpOf(person: Person): TopUp {
  const number = Number(person.topUp.token.replace(/\D/g, ''));
  if (person.topUp.isSeen) person.topUp = { token: `tk-${number + 1}` };
  return person.topUp;
}

export function receiveTopUp(person: Person, amount: number): void {
  Object.assign(topUpOf(person), { amount, progress: 'RECEIVED' });
  if (listsEarly(person)) addDeposit(person, amount);
}

/** Completes a top-up that the customer has paid: the bank creates a deposit, and the credit limit increases. */
export function finishTopUp(person: Person): void {
  const { topUp } = person;
  if (topUp.progress !== 'RECEIVED' || !topUp.amount) return;
  person.creditLimit = limitWith(person, topUp.amount);
  if (!listsEarly(person)) addDeposit(person, topUp.amount);
  topUp.progress = 'CREATED';
}

/**
 * Adds a new fixed deposit to the customer's list. Its status is "PENDING" if the bank lists deposits before they are
 * created.
 */
export function addDeposit(person: Person, initial: number, interestRate?: number): void {
  const accountNo = `FD-${person.customerNo}-${person.fixedDeposits.length + 1}`;
  person.fixedDeposits.push(
    fixedDeposit({
      accountNo,
      initial,
      madeOn: daysFromNow(0),
      ...(listsEarly(person) && { status: 'PENDING' }),
      ...(interestRate && { interestRate }),
    }),
  );
}
