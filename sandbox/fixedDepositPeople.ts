/*
 * Defines test customers whose cards go with a fixed deposit, including two who are at different
 * points of moving to a new card. Each one is built by `holder`, which layers the customer's own
 * details over shared values, and the whole group is passed to `under` as a function.
 */
import { cardHolder } from './records/cardHolder';
import { daysFromNow } from './records/dates';
import { type FixedDeposit, fixedDeposit } from './records/fixedDeposit';
import { move } from './records/move';
import { type Person, person } from './records/person';
import { under } from './under';

/**
 * The fields that every customer here must state; `holder` derives the email from `name`.
 */
type Who = Pick<Person, 'name' | 'about' | 'firstName' | 'lastName'>;

/**
 * Later spreads win, so `details` can replace any value above it. It replaces whole fields: a
 * `fixedDeposits` list in `details` takes the place of the single deposit and isn't added to it.
 * `index` needs three digits to give a PAN of ten characters, as 531 gives ABCPD0531Z.
 */
const holder = (index: number, who: Who, bankCode: string, tenantId: number, details: Partial<Person>) =>
  person({
    ...cardHolder(index),
    ...who,
    email: `${who.name}@example.com`,
    pan: `ABCPD0${index}Z`,
    product: { productCode: 'QVL', tenantId, bankCode, relationshipLevel: 0 },
    offeredLimit: null,
    creditLimit: 55_000,
    fixedDeposits: [fixedDeposit()],
    ...details,
  });

/**
 * The dates are worked out once, when the module loads. Account numbers are added later by
 * position, from 20500123451 to 20500123454. The two deposits with status SUCCESS began with
 * 75,000 together, and Padma's limit of 82,500 is 110% of that.
 */
const padmasDeposits: Partial<FixedDeposit>[] = [
  { initial: 50_000, status: 'SUCCESS' },
  {
    initial: 25_000,
    current: 26_750,
    status: 'SUCCESS',
    madeOn: daysFromNow(-380),
    interestRate: 6.75,
    recentlyRenewed: true,
  },
  { initial: 10_000, status: 'PENDING', madeOn: daysFromNow(0) },
  { initial: 5000, status: 'FAILED', madeOn: daysFromNow(-2) },
];

const task = {
  statusText: 'Being processed',
  stausBody: 'Kaveri Electronics has not collected ₹ 7,524.75 from your card yet.',
  statusMessage: 'You don’t need to do anything. It takes a working day.',
};

export const fixedDepositPeople = under('Fixed deposits, and moving to a new card', () => [
  holder(
    531,
    {
      name: 'omar',
      about: 'card holder who can add money to the FD for a higher limit',
      firstName: 'Omar',
      lastName: 'Qureshi',
    },
    'SIB',
    12,
    {},
  ),
  holder(
    532,
    {
      name: 'padma',
      about: 'card holder with an FD in each status',
      firstName: 'Padma',
      lastName: 'Venkataraman',
    },
    'FED',
    14,
    {
      creditLimit: 82_500,
      fixedDeposits: padmasDeposits.map((each, index) =>
        fixedDeposit({ ...each, accountNo: `2050012345${index + 1}` }),
      ),
    },
  ),
  holder(
    533,
    {
      name: 'rustom',
      about: 'card holder who can move to a new card; the FD covers the dues',
      firstName: 'Rustom',
      lastName: 'Daruwala',
    },
    'ZARA',
    19,
    { move: move({ tasks: [task] }) },
  ),
  holder(
    534,
    {
      name: 'tehmina',
      about: 'card holder who is moving to a new card; the dues are higher than the FD',
      firstName: 'Tehmina',
      lastName: 'Contractor',
    },
    'ZARA',
    19,
    { creditLimit: 90_000, outstanding: 61_250.5, emis: [], move: move({ stage: 'CLOSING' }) },
  ),
]);
