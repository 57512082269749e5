import type { Person } from '../records/person';
import { LONG_BANK_NAME } from '../records/upi';
import { perPerson } from '../state';

/**
 * Banks that the simulated account aggregator supports. The third bank has no logo, so that the app shows its default
 * logo.
 */
export const banks = [
  { fipId: 'fip-arbor', fipName: 'Arbor Bank', icon: 'account-balance-blue' },
  { fipId: 'fip-harbour', fipName: 'Harbour Bank', icon: 'account-balance-green' },
  { fipId: 'fip-northern', fipName: 'Northern Cooperative' },
  { fipId: 'fip-sahyadri', fipName: LONG_BANK_NAME, icon: 'account-balance-amber' },
];

/**
 * Mobile number that all test customers have registered at the bank Northern Cooperative. The other banks find accounts
 * by the customer's usual mobile number.
 */
const OTHER_NUMBER = '9876500099';

export interface BankAccount {
  fipId: string;
  fipName: string;
  accType: string;
  maskedAccNumber: string;
  accRefNumber: string;
}

const accounts: readonly BankAccount[] = [
  [0, 'SAVINGS', '4321'],
  [0, 'CURRENT', '8807'],
  [1, 'SAVINGS', '1190'],
  [2, 'SAVINGS', '6052'],
  [3, 'TERM_DEPOSIT', '7745'],
].map(([bank, accType, digits]) => {
  const { fipId, fipName } = banks[Number(bank)];
  const maskedAccNumber = `XXXXXX${digits}`;
  return { fipId, fipName, accType: String(accType), maskedAccNumber, accRefNumber: `acc-${digits}` };
});

/** Returns the accounts that a bank has for a mobile number. `bank` is the bank's `fipId`. */
export const accountsAt = (bank: unknown, mobileNumber: unknown): BankAccount[] =>
  accounts.filter(
    ({ fipId }) => fipId === bank && (fipId === 'fip-northern') === (mobileNumber === OTHER_NUMBER),
  );

/** Returns the bank accounts that a customer has linked at the account aggregator, and the customer's consents. */
export const aggregatorFile = perPerson(({ name }: Person) => ({
  linked: name === 'asha' ? accounts.slice(1, 3) : [],
  /** Bank accounts that the app may read, by the handle of the customer's consent. */
  consents: new Map<string, BankAccount>(),
}));
