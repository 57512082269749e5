/*
 * Quotes and stores the amount of an applicant's deposit, and stores its nominee. Requests that
 * name an offer get the deposit from `depositBehind`, and the two that save an amount then share
 * `choose`, which keeps the credit limit in step with it. A paid deposit is refused there, so its
 * amount stays as it was. Each write hands `moveOn` a copy of the whole deposit, so fields that a
 * request doesn't mention are kept.
 */
import { on, reply } from '../handlers';
import { moveOn, offerIdOf } from '../records/application';
import { type Deposit, isTaken, limitFor, priceOf } from '../records/deposit';
import type { Person } from '../records/person';
import { isTopUpTaken, limitWith } from '../records/topUp';

// Simulates the backend endpoints with which an applicant chooses a fixed deposit to secure the card.

interface Price {
  amount: number | string;
  offerId: string;
}

/** Returns the applicant's fixed deposit. Undefined if `offerId` isn't the id of the applicant's credit offer. */
const depositBehind = (person: Person, offerId: unknown): Deposit | undefined =>
  (offerId === offerIdOf(person) && person.application.deposit) || undefined;

/** Saves the deposit amount that the applicant has chosen, and sets the credit limit that this amount secures. */
function choose(person: Person, deposit: Deposit, amount: number): void {
  person.creditLimit = limitFor(amount);
  moveOn(person, { deposit: { ...deposit, amount, isConfirmed: true } });
}

on<Price>('calculateFd', 'POST', ({ person, body: { amount, offerId } }) => {
  const deposit = depositBehind(person, offerId);
  // Text that isn't a number becomes NaN, and `NaN > 0` is false, so it gets status 400 just like
  // zero and negative amounts.
  return deposit && Number(amount) > 0 ? priceOf(deposit, Number(amount)) : reply(400, {});
});

on<Price>('confirmFd', 'PUT', ({ person, body: { amount, offerId } }) => {
  const deposit = depositBehind(person, offerId);
  if (!deposit || deposit.isPaid || !isTaken(deposit, Number(amount))) return reply(400, {});
  choose(person, deposit, Number(amount));
  return { creditLimit: person.creditLimit };
});

on<{ fdAmount: number | string; offerId: string }>('fdAmountChange', 'POST', ({ person, body }) => {
  const deposit = depositBehind(person, body.offerId);
  if (!deposit || deposit.isPaid || !isTaken(deposit, Number(body.fdAmount))) return reply(400, {});
  choose(person, deposit, Number(body.fdAmount));
  return {};
});

on<{ amount: number }>('calculateFD_Modify', 'POST', ({ person, query, body: { amount } }) => {
  // Only a quote: neither branch saves anything. A top-up returns the credit limit that the added
  // amount would give, whereas the first deposit returns its rate and term, which don't depend on
  // `amount`.
  if (query.get('isTopUp') === 'true')
    return isTopUpTaken(amount) ? { creditLimit: limitWith(person, amount) } : reply(400, {});
  const { deposit } = person.application;
  return deposit
    ? { interestRate: String(deposit.interestRate), tenureYears: deposit.tenureYears }
    : reply(400, {});
});

/**
 * The keys are what the app sends back as `relation`, and `fdNominee` accepts no others. The
 * labels are only for display.
 */
const relations = { SPOUSE: 'Spouse', PARENT: 'Parent', CHILD: 'Child', SIBLING: 'Sibling' };

on('fdNomineeRelations', 'GET', () => ({
  relations: Object.entries(relations).map(([value, label]) => ({ label, value })),
}));

on<NonNullable<Deposit['nominee']>>('fdNominee', 'POST', ({ person, body: nominee }) => {
  const { deposit } = person.application;
  // `Object.hasOwn` ignores inherited names, so a relation such as "toString" is refused. An empty
  // name or date of birth is refused too.
  const isWhole = Object.hasOwn(relations, nominee.relation) && nominee.name && nominee.dateOfBirth;
  if (!deposit || !isWhole) return reply(400, {});
  moveOn(person, { deposit: { ...deposit, nominee } });
  return reply(201, {});
});
