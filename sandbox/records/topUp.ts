import { sumOf } from './bill';
import { daysFromNow } from './dates';
import { fixedDeposit, isLiving } from './fixedDeposit';
import type { Person } from './person';

/** More money for the deposit behind a card, which raises the card's limit once the bank has made a deposit of it. */
export interface TopUp {
  /** Names it, from the offer on. */
  token: string;
  isConfirmed?: boolean;
  amount?: number;
  progress?: 'RECEIVED' | 'CREATED';
  /** The customer has seen that it is done: the next one is on offer. */
  isSeen?: boolean;
}

export const LEAST = 2000;
export const MOST = 100_000;
export const isTopUpTaken = (amount: number): boolean =>
  amount >= LEAST && amount <= MOST && amount % 100 === 0;

/** Rupees of limit for a rupee of deposit. */
export function multiplierOf({ creditLimit, fixedDeposits }: Person): number {
  const total = sumOf(...fixedDeposits.filter(isLiving).map(({ current }) => current));
  return total > 0 ? Math.round((creditLimit / total) * 100) / 100 : 1.1;
}

export const limitWith = (person: Person, more: number): number =>
  Math.round(person.creditLimit + more * multiplierOf(person));

/** This bank lists a deposit from the day on which the money has come, others once it is made. */
export const listsEarly = ({ product }: Person): boolean => product.bankCode === 'FED';

/** The one that is under way or on offer. */
export function topUpOf(person: Person): TopUp {
  const number = Number(person.topUp.token.replace(/\D/g, ''));
  if (person.topUp.isSeen) person.topUp = { token: `tk-${number + 1}` };
  return person.topUp;
}

export function receiveTopUp(person: Person, amount: number): void {
  Object.assign(topUpOf(person), { amount, progress: 'RECEIVED' });
  if (listsEarly(person)) addDeposit(person, amount);
}

/** The bank has made a deposit of it. */
export function finishTopUp(person: Person): void {
  const { topUp } = person;
  if (topUp.progress !== 'RECEIVED' || !topUp.amount) return;
  person.creditLimit = limitWith(person, topUp.amount);
  if (!listsEarly(person)) addDeposit(person, topUp.amount);
  topUp.progress = 'CREATED';
}

/** A new one, which the bank is still making where it tells so. */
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
