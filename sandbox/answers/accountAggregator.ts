import { aggregatorFile, type BankAccount, banks } from '../aggregator/banks';
import { on, reply } from '../handlers';
import { pictureAddress } from '../pictures';
import { perPerson } from '../state';

// Simulates the backend endpoints for the customer's balances at other banks. The backend reads these balances through
// the account aggregator, with the customer's consent.

/**
 * `addressFor` returns the WebSocket URL of the account aggregator. The development server replaces this function in
 * `server.ts`. Unit tests never open this URL, because they connect to the account aggregator without a network.
 */
export const aggregatorAt = { addressFor: async (_host: string | null) => 'ws://aggregator.sandbox' };

const FETCH_MS = 4000;

interface Followed extends Pick<BankAccount, 'fipId' | 'fipName' | 'maskedAccNumber' | 'accRefNumber'> {
  handle: string;
  balance: number;
  transactionCount: number;
  readyAt: number;
}

const followed = (details: Partial<Followed>): Followed => ({
  fipId: 'fip-arbor',
  fipName: 'Arbor Bank',
  maskedAccNumber: 'XXXXXX4321',
  accRefNumber: 'acc-4321',
  handle: 'h-1',
  balance: 52340.75,
  transactionCount: 14,
  readyAt: 0,
  ...details,
});

/**
 * Returns twelve sample accounts, including one with many transactions, an overdraft, an empty account and a very high
 * balance.
 */
const many = (): Followed[] =>
  Array.from({ length: 12 }, (_, place) => {
    const { fipId, fipName } = banks[place % banks.length];
    const digits = String(3100 + place * 7);
    return followed({
      fipId,
      fipName,
      maskedAccNumber: `XXXXXX${digits}`,
      accRefNumber: `acc-${digits}`,
      handle: `h-${place}`,
      balance: [18250.4, -12480.55, 0, 4812345678.9][place] ?? 950.5 * place,
      transactionCount: [1000, 40, 0, 3][place] ?? place,
    });
  });

const firstAccounts: Readonly<Record<string, () => Followed[]>> = {
  sudha: many,
  // The bank of this account never sends the balance.
  manju: () => [followed({ readyAt: Number.POSITIVE_INFINITY })],
};

const fileOf = perPerson(({ name }) => ({
  handles: 0,
  accounts: firstAccounts[name]?.() ?? [],
  /** True if the app must still explain to the customer how sharing bank accounts works. */
  isNew: name === 'pooja',
}));

const logoOf = (bank: string, host: string | null) => {
  const icon = banks.find(({ fipId }) => fipId === bank)?.icon;
  return icon && pictureAddress(host, `icons/${icon}`);
};

on('createAccountAggregatorConsent', 'GET', async ({ person, headers }) => {
  const file = fileOf(person);
  file.handles += 1;
  return {
    finvuId: `${person.name}@aa`,
    mobileNumber: person.mobile,
    configurations: { type: { url: await aggregatorAt.addressFor(headers.get('host')) } },
    consentHandle: `${person.name}-${file.handles}`,
  };
});

on('fipList', 'GET', ({ headers }) => ({
  body: banks.map(({ fipId, fipName }) => ({
    fipId,
    fipName,
    entityLogoUri: logoOf(fipId, headers.get('host')),
  })),
}));

on<{ consentHandlerId: string }>('fipDataFetch', 'POST', ({ person, body: { consentHandlerId: handle } }) => {
  const account = aggregatorFile(person).consents.get(handle);
  if (!account) return reply(400, { message: 'There is no consent' });
  const file = fileOf(person);
  const others = file.accounts.filter(({ accRefNumber }) => accRefNumber !== account.accRefNumber);
  file.accounts = [...others, followed({ ...account, handle, readyAt: Date.now() + FETCH_MS })];
  return {};
});

const isReady = ({ readyAt }: Followed) => readyAt <= Date.now();

on('fiStatus', 'GET', ({ person }) => {
  const { accounts, isNew } = fileOf(person);
  if (accounts.length === 0) return { status: isNew ? 'INTRO' : 'CONSENT' };
  return { status: accounts.every(isReady) ? 'ACCOUNTS' : 'PENDING' };
});

on('fiAccountBalances', 'GET', ({ person, headers }) => ({
  accounts: fileOf(person)
    .accounts.filter(isReady)
    .map(({ handle, accRefNumber, fipId, fipName, maskedAccNumber, balance }) => ({
      consentHandle: handle,
      linkRefNumber: accRefNumber,
      fipName,
      maskedAccNumber,
      balance,
      fetchedAt: new Date().toISOString(),
      logo: logoOf(fipId, headers.get('host')),
    })),
}));

const narrations = [
  'UPI/Blue Lantern Cafe',
  'NEFT/Salary',
  'ATM WDL/Koregaon Park',
  'ACH/Monthly EMI of the home loan/Sahyadri Housing Finance Limited/Reference 4123000240',
];
const DAY = 24 * 60 * 60 * 1000;

on('fiAccountAndTransactions', 'GET', ({ person, query }) => {
  const account = fileOf(person).accounts.find(
    ({ handle, accRefNumber }) =>
      handle === query.get('consentHandlerId') && accRefNumber === query.get('linkedRef'),
  );
  if (!account) return reply(400, { message: 'There is no such account' });
  const transactions = Array.from({ length: account.transactionCount }, (_, place) => {
    const time = new Date(Date.now() - (place + 1) * 0.4 * DAY).toISOString();
    const isSalary = place % narrations.length === 1;
    return {
      type: isSalary ? 'CREDIT' : 'DEBIT',
      mode: ['UPI', 'OTHERS', 'CASH', 'OTHERS'][place % narrations.length],
      amount: isSalary ? 85000 : 120.5 + (place % 23) * 75,
      currentBalance: account.balance,
      transactionTimestamp: time,
      valueDate: time.slice(0, 10),
      narration: narrations[place % narrations.length],
    };
  });
  return { transactions };
});
