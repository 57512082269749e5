import { bill } from './records/bill';
import { card } from './records/card';
import { cardHolder } from './records/cardHolder';
import { daysFromNow } from './records/dates';
import { fixedDeposit } from './records/fixedDeposit';
import { person } from './records/person';
import { rewards } from './records/rewards';
import { under } from './under';

/** One card holder for each state that a bill can be in. */
export const billPeople = under('The bill', () => [
  person({
    ...cardHolder(21),
    name: 'nikhil',
    about: 'card holder with a late bill and two offers to pay it',
    firstName: 'Nikhil',
    lastName: 'Joshi',
    email: 'nikhil.joshi@example.com',
    pan: 'ABCPJ1234A',
    offeredLimit: null,
    outstanding: 48210.75,
    bill: bill({ statementState: 'OVERDUE', tad: 45900, mad: 2295, dueDate: daysFromNow(-16) }),
    repaymentOffers: {
      EMI: { maxEligibleAmt: 45900, planDetails: [{ planId: 7, entityId: 1, conversionAllowed: true }] },
      REPAYMENT_STAB: { amount: 2295 },
    },
  }),
  person({
    ...cardHolder(22),
    name: 'sunita',
    about: 'card holder whose bill is fully paid',
    firstName: 'Sunita',
    lastName: 'Bhattacharya',
    email: 'sunita.bhattacharya@example.com',
    pan: 'ABCPB2345B',
    creditLimit: 2500000,
    offeredLimit: null,
    outstanding: 1234567.5,
    bill: bill({ statementState: 'FULLY_PAID', tad: 18400, repayments: 18400 }),
  }),
  person({
    ...cardHolder(23),
    name: 'aditya',
    about: 'card holder before the first bill, still without a card PIN',
    firstName: 'Aditya',
    lastName: 'Varma',
    email: 'aditya.varma@example.com',
    pan: 'ABCPV3456C',
    offeredLimit: null,
    cards: [card({ cardToken: 'ct-v-23', number: '4111111111112323', cardState: 'ISSUED' })],
    bill: bill({ statementState: 'NOT_GENERATED', tad: 0, mad: 0 }),
  }),
  person({
    ...cardHolder(24),
    name: 'pooja',
    about: 'card holder who has spent nothing yet and may invite nobody',
    familyInvites: 'CLOSED',
    firstName: 'Pooja',
    lastName: 'Reddy',
    email: 'pooja.reddy@example.com',
    pan: 'ABCPR4567D',
    offeredLimit: null,
    outstanding: 0,
    rewardPoints: 0,
    mandates: [],
    rewards: rewards({ hasOffers: false, deals: [] }),
    transactions: [],
    bill: bill({ statementState: 'GENERATED_NO_SPENDS', tad: 0, mad: 0 }),
    emis: [],
  }),
  person({
    ...cardHolder(25),
    name: 'harish',
    about: 'card holder whose card stands on a fixed deposit',
    firstName: 'Harish',
    lastName: 'Nambiar',
    email: 'harish.nambiar@example.com',
    pan: 'ABCPN5678E',
    product: { productCode: 'QVL', tenantId: 14, bankCode: 'FED', relationshipLevel: 0 },
    creditLimit: 45000,
    fixedDeposits: [fixedDeposit()],
    offeredLimit: null,
  }),
  person({
    ...cardHolder(26),
    name: 'zoya',
    about: 'card holder who has paid a part of the bill and may pay the rest in parts',
    firstName: 'Zoya',
    lastName: 'Ansari',
    email: 'zoya.ansari@example.com',
    pan: 'ABCPA6789F',
    offeredLimit: null,
    outstanding: 30500,
    bill: bill({ tad: 32500, mad: 1625, repayments: 2000, dueDate: daysFromNow(2) }),
    emis: [],
    mayPayInParts: true,
  }),
]);
