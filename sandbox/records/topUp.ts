import { sumOf } from './bill';
import { daysFromNow } from './dates';
import { fixedDeposit, isLiving } from './fixedDeposit';
import type { Person } from './person';

/**
 * Additional payment for the deposits that secure a card. The credit limit rises after the bank has created a deposit
 * from the payment.
 */
export interface TopUp {
  /** Id of the top-up. Set before the customer accepts the offer. */
  token: string;
  isConfirmed?: boolean;
  amount?: number;
  progress?: 'RECEIVED' | 'CREATED';
  /** True if the customer has seen the completed top-up. The next top-up is offered after that. */
  isSeen?: boolean;
}

export const MIN_TOP_UP = 2000;
export const MAX_TOP_UP = 100_000;
export const isTopUpTaken = (amount: number): boolean =>
  amount >= MIN_TOP_UP && amount <= MAX_TOP_UP && amount % 100 === 0;

/** Returns the credit limit in rupees for each rupee of deposit. */
export function multiplierOf({ creditLimit, fixedDeposits }: Person): number {
  const total = sumOf(...fixedDeposits.filter(isLiving).map(({ current }) => current));
  return total > 0 ? Math.round((creditLimit / total) * 100) / 100 : 1.1;
}

export const limitWith = (person: Person, more: number): number =>
  Math.round(person.creditLimit + more * multiplierOf(person));

/**
 * Returns true if the bank lists a deposit as soon as the payment arrives. Other banks list a deposit after it is
 * created.
 */
export const listsEarly = ({ product }: Person): boolean => product.bankCode === 'FED';

/** Returns the current top-up, or offers a new one if the last top-up is completed and seen. */
export function topUpOf(person: Person): TopUp {
  const number = Number(person.topUp.token.replace(/\D/g, ''));
  if (person.topUp.isSeen) person.topUp = { token: `tk-${number + 1}` };
  return person.topUp;
}

export function receiveTopUp(person: Person, amount: number): void {
  Object.assign(topUpOf(person), { amount, progress: 'RECEIVED' });
  if (listsEarly(person)) addDeposit(person, amount);
}

/** Completes a paid top-up: the bank creates the deposit, and the credit limit rises. */
export function finishTopUp(person: Person): void {
  const { topUp } = person;
  if (topUp.progress !== 'RECEIVED' || !topUp.amount) return;
  person.creditLimit = limitWith(person, topUp.amount);
  if (!listsEarly(person)) addDeposit(person, topUp.amount);
  topUp.progress = 'CREATED';
}

/** Adds a new deposit. Its status is "PENDING" at banks that list deposits early. */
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
