import { onBankDay } from '../bankDay';
import { on, reply } from '../handlers';
import { moveOn } from '../records/application';
import { sumOf } from '../records/bill';
import { principalLeft } from '../records/emi';
import { worthOf } from '../records/fixedDeposit';
import type { Move } from '../records/move';
import type { Person } from '../records/person';
import { hasRefundAccount } from './bankAccounts';
import { leaveCard } from './oldCards';

// Simulates the backend endpoints for the move to another bank's card. The fixed deposit of the old card pays the
// remaining dues, and the rest of the deposit is refunded.

const isBlocked = ({ stage }: Move): boolean => stage === 'BLOCKED' || stage === 'MADE';

/**
 * Returns the offer to move to another bank's card. Undefined if the customer has no such offer, or if the old card is
 * already blocked.
 */
export function moveOfferOf({ move }: Person): object | undefined {
  if (!move || isBlocked(move)) return undefined;
  return { ...move.to, cohortCodes: [move.stage === 'OFFERED' ? 'C:VCDN' : 'C:KYCDN'] };
}

/** Returns the status of the move to another bank's card. Undefined if the request headers don't name the new card. */
export function moveStatusOf({ move }: Person, headers: Headers): string | undefined {
  if (!move || headers.get('tenant-id') !== String(move.to.tenantId)) return undefined;
  if (move.stage === 'ACCEPTED') return 'MIGRATION_PENDING';
  return move.stage === 'CLOSING' ? 'MIGRATION_CLOSURE' : undefined;
}

on<{ whatsappConsent: boolean }>('fetch_credit_offer', 'PUT', ({ person, tail }) => {
  if (!tail.endsWith('/offer/migration/accept') || person.move?.stage !== 'OFFERED') return reply(412, {});
  person.move.stage = 'ACCEPTED';
  return {};
});

function closureOf(person: Person, move: Move) {
  const active = person.emis.filter(({ status }) => status === 'ACTIVE');
  const emiOutstanding = sumOf(...active.map(principalLeft));
  const dues = sumOf(person.outstanding, emiOutstanding);
  const fdAmount = worthOf(person.fixedDeposits);
  return {
    eligibleForClosure: move.tasks.length === 0,
    repaymentRequired: dues > fdAmount,
    outstanding: person.outstanding,
    emiOutstanding,
    fdAmount: fdAmount.toFixed(2),
    refundAmount: Math.max(0, sumOf(fdAmount, -dues)),
    blocked: false,
    tasks: move.tasks,
  };
}

on('getBalance', 'GET', ({ person }) => {
  const { move } = person;
  if (!move || move.stage === 'OFFERED') return reply(412, {});
  return move.closure ?? closureOf(person, move);
});

on('blockCard', 'GET', ({ person }) => {
  const { move } = person;
  if (!move) return reply(412, {});
  if (isBlocked(move)) return { blocked: true };
  const closure = closureOf(person, move);
  const { eligibleForClosure, repaymentRequired, outstanding, emiOutstanding, refundAmount } = closure;
  const hasAccount = refundAmount === 0 || hasRefundAccount(person);
  if (move.stage !== 'CLOSING' || !eligibleForClosure || repaymentRequired || !hasAccount)
    return reply(409, {});
  leaveCard(person, sumOf(outstanding, emiOutstanding));
  const { product, bank, tenantId, limit } = move.to;
  Object.assign(move, { stage: 'BLOCKED', closure: { ...closure, blocked: true } });
  Object.assign(person, {
    product: { ...person.product, productCode: product, bankCode: bank, tenantId },
    creditLimit: limit,
    status: 'MIGRATION_IN_PROCESS',
    outstanding: 0,
  });
  for (const kept of ['cards', 'emis', 'transactions', 'earlierBills', 'fixedDeposits'] as const)
    person[kept] = [];
  return { blocked: true };
});

onBankDay((person) => {
  const { move } = person;
  if (move?.stage === 'CLOSING') move.tasks = [];
  else if (move?.stage === 'ACCEPTED') move.stage = 'CLOSING';
  else if (move?.stage === 'BLOCKED') {
    move.stage = 'MADE';
    moveOn(person, { isCardActive: false });
  }
});
