import { on, onOpen, reply } from '../handlers';
import { helpPage } from '../helpPage';
import { proveAccount } from '../records/application';
import type { Person } from '../records/person';
import { perPerson } from '../state';
import { findLandlord, payLandlordTo } from './landlords';

// Simulates the backend endpoints for the customer's bank accounts: verification with a payment of ₹ 1, saved accounts,
// and the account for refunds.

interface Account {
  uid: string;
  accountNumber?: string;
  ifscCode?: string;
  bankVpa?: string;
  bankName?: string;
  accountHolderName: string;
  bankFeaturesTag: string[];
}

/** Bank account that has paid for the customer's fixed deposits and receives their refunds. */
export const depositAccount = {
  accountNumber: '123456789013',
  ifsc: 'HDFC0000321',
  bankName: 'HDFC Bank',
};

export const bankAccountsOf = perPerson((person): Account[] => {
  const accountHolderName = `${person.firstName} ${person.lastName}`;
  const { accountNumber, ifsc: ifscCode, bankName } = depositAccount;
  const first: Account = {
    uid: 'ba-1',
    ...{ accountNumber, ifscCode, bankName },
    accountHolderName,
    bankFeaturesTag: ['ECRA'],
  };
  // Customers with a fixed deposit only have the bank account that has paid for the deposit, except the test customer
  // Lalita.
  if (person.product.productCode === 'QVL' && person.name !== 'lalita') return [first];
  if (person.isNew) return [];
  return [
    first,
    { uid: 'ba-2', bankVpa: `${person.name}@okbank`, accountHolderName, bankFeaturesTag: [] },
    {
      uid: 'ba-3',
      accountNumber: '987654321012',
      ifscCode: 'SBIN0004567',
      bankName: 'State Bank of India',
      accountHolderName,
      bankFeaturesTag: [],
    },
  ];
});

/**
 * Results of the account verification, by the last two digits of the account number or UPI ID. "OTHER_NAME": the
 * account belongs to another person. "UNREACHED": the bank can't be reached. "UNKNOWN": the account doesn't exist.
 * "LOCKED": the customer has no attempts left, which is also the result from the third failure on.
 */
const ends = { 13: 'OTHER_NAME', 14: 'UNREACHED', 15: 'UNKNOWN', 16: 'LOCKED' } as const;
type Fate = 'PROVED' | (typeof ends)[keyof typeof ends];

const tries = perPerson(() => ({ failed: 0 }));
function fateOf(person: Person, entry: string): Fate {
  const own = tries(person);
  const digits = entry.split('@')[0].slice(-2);
  const fate: Fate = digits in ends ? ends[digits as unknown as keyof typeof ends] : 'PROVED';
  if (fate !== 'PROVED') own.failed += 1;
  return own.failed >= 3 ? 'LOCKED' : fate;
}

const dropOf = (person: Person, fate: Fate) => {
  if (fate === 'LOCKED') return reply(412, {});
  if (fate === 'UNKNOWN') return reply(400, {});
  if (fate === 'PROVED') proveAccount(person);
  return {
    status: fate === 'PROVED',
    nameMatched: fate !== 'OTHER_NAME',
    pennyDropTxnRefId: 'R-1',
    timeStamp: new Date().toISOString(),
  };
};

on('pennyDropChannels', 'GET', ({ person }) => ({
  channels: ['PENNYDROP', 'REVERSE_PENNY'],
  reversePennyVendor: person.application.unverifiedAccount?.vendor ?? 'V1',
  pennyDropReason: 'EDD',
}));
onOpen('onBoardingAssistantPennyDrop', 'GET', () =>
  helpPage(
    ['Where do I find my UPI ID?', 'In your UPI app, next to your name. It looks like name@bank.'],
    ['Why does the bank send me ₹1?', 'To check that the account is yours. You can keep the ₹1.'],
  ),
);
onOpen('onBoardingAssistantPennyDropIfsc', 'GET', () =>
  helpPage(
    ['Where do I find the IFSC?', 'In your passbook, on your cheques, or with “Search for IFSC”.'],
    ['Whose account can I use?', 'Only one that is in your own name.'],
  ),
);
on<{ vpa: string }>('pennyDropValidateVpa', 'POST', ({ person, body }) => {
  const fate = fateOf(person, body.vpa);
  if (fate === 'LOCKED' || fate === 'UNKNOWN') return dropOf(person, fate);
  return { verifiedName: `${person.firstName} ${person.lastName}`.toUpperCase() };
});
on<{ vpa: string }>('startPennyVerification', 'POST', ({ person, body }) =>
  dropOf(person, fateOf(person, body.vpa)),
);
on<{ bankAccountNo: string }>('pennyDropValidateBankAccount', 'POST', ({ person, body }) => {
  const fate = fateOf(person, body.bankAccountNo);
  if (fate === 'UNREACHED') return reply(500, {});
  // If the account belongs to another person, this endpoint still returns a success, with `nameMatched: false`.
  return fate === 'OTHER_NAME' ? { status: true, nameMatched: false } : dropOf(person, fate);
});

/** First four letters of each bank's IFSC codes. */
const banks = {
  'State Bank of India': 'SBIN',
  'Jammu & Kashmir Bank': 'JAKA',
  'HDFC Bank': 'HDFC',
  'Federal Bank': 'FDRL',
  'South Indian Bank': 'SIBL',
  'Bank of Baroda': 'BARB',
} as const;
const isBank = (name: string): name is keyof typeof banks => Object.hasOwn(banks, name);

on('pennyDropBankList', 'GET', () => Object.keys(banks));
on('pennyDropBankDetails', 'GET', ({ query }) => {
  const bank = query.get('bankName') ?? '';
  if (!isBank(bank)) return [];
  return Array.from({ length: banks[bank] === 'SBIN' ? 20_000 : 12 }, (_, index) => ({
    branch: `${['LAL CHOWK', 'CAMP', 'MG ROAD', 'STATION ROAD'][index % 4]} ${index + 1}`,
    ifsc: `${banks[bank]}0${String(index + 1).padStart(6, '0')}`,
  }));
});

on('startIncomeVerificationRequest', 'GET', ({ headers }) => ({
  url: `http://${headers.get('host')}/sandbox/income/start`,
  txnId: 'inc-1',
}));

const listed = ({ person }: { person: Person }) => ({ cardHolderBankDetails: bankAccountsOf(person) });
on('bankAccounts', 'GET', listed);
on('getUserAccounts', 'GET', listed);
on('getUserAccountsV2', 'GET', listed);
on('bankFeatures', 'GET', () => [
  { featureUid: 'ECRA', desc: 'We’ll refund any extra money you pay to this account.' },
]);

/** Saves a verified bank account, unless it is already saved. Returns the account's id. */
function saveAccount(
  person: Person,
  account: Pick<Account, 'accountNumber' | 'ifscCode' | 'bankVpa'>,
): string {
  const own = bankAccountsOf(person);
  const known = own.find(({ accountNumber, bankVpa }) =>
    account.bankVpa ? bankVpa === account.bankVpa : accountNumber === account.accountNumber,
  );
  if (known) return known.uid;
  const uid = `ba-${own.length + 1}`;
  const [bankName] = Object.entries(banks).find(([, letters]) => account.ifscCode?.startsWith(letters)) ?? [];
  const accountHolderName = `${person.firstName} ${person.lastName}`;
  own.push({ uid, ...account, bankName, accountHolderName, bankFeaturesTag: [] });
  return uid;
}

on<{ accountNumber: string; ifscCode: string }>('bankAccounts', 'POST', ({ person, body }) => {
  if (bankAccountsOf(person).some(({ accountNumber }) => accountNumber === body.accountNumber))
    return reply(406, {});
  const fate = fateOf(person, body.accountNumber);
  if (fate === 'LOCKED') return reply(412, {});
  if (fate !== 'PROVED')
    return reply(400, { message: fate === 'OTHER_NAME' ? 'NAME_NOT_MATCHED' : 'FAILED' });
  return { data: { uid: saveAccount(person, body) } };
});

/** Sets the account for a feature, such as refunds. Each feature has only one account. */
function selectForFeature(person: Person, isMeant: (account: Account) => boolean, feature: string): void {
  for (const account of bankAccountsOf(person)) {
    const others = account.bankFeaturesTag.filter((tag) => tag !== feature);
    account.bankFeaturesTag = isMeant(account) ? [...others, feature] : others;
  }
}

on<{ bankUid: string; featureUpdateList: { featureUid: string }[] }>(
  'updateBankAccount',
  'PUT',
  ({ person, body }) => {
    for (const { featureUid } of body.featureUpdateList)
      selectForFeature(person, ({ uid }) => uid === body.bankUid, featureUid);
    return { statusCode: 200 };
  },
);

on('unmaskedAccountDetails', 'GET', () => depositAccount);

/**
 * Lists the accounts for the refund of a closed card's deposit. UPI IDs are listed too, but they can't receive this
 * refund.
 */
on('fdRefundBankList', 'GET', ({ person }) => ({
  accounts: bankAccountsOf(person).map(({ uid: bankUid, bankName, accountNumber: accountNo }) => ({
    bankUid,
    bankName: bankName ?? 'UPI',
    accountNo: accountNo ?? '',
    eligibleForRefund: accountNo !== undefined,
  })),
}));

export const hasRefundAccount = (person: Person): boolean =>
  bankAccountsOf(person).some(({ bankFeaturesTag }) => bankFeaturesTag.includes('ECRA'));

/** Returns the account holder's name in capitals, as banks write it. */
function ownerOf(person: Person, fate: Fate, landlordId?: string): string {
  if (fate === 'OTHER_NAME') return 'SUNIL MEHTA';
  const name = landlordId && findLandlord(person, landlordId)?.recipientName;
  return (name || `${person.firstName} ${person.lastName}`).toUpperCase();
}

/**
 * Verification of an account for a feature, such as loans. `id` is the landlord's id for rent payments. Without `id`,
 * the customer verifies their own account.
 */
interface Check {
  feature: string;
  id?: string;
}

on<Check & { bankAccountNo: string; bankIfsc: string }>(
  'accountVerificationV3',
  'POST',
  ({ person, body }) => {
    const { bankAccountNo: accountNumber, bankIfsc: ifscCode, feature, id } = body;
    const fate = fateOf(person, accountNumber);
    const refusals = { LOCKED: 412, UNKNOWN: 400, UNREACHED: 500 } as const;
    if (fate in refusals) return reply(refusals[fate as keyof typeof refusals], {});
    const isProved = fate === 'PROVED';
    const bankUid = isProved && !id ? saveAccount(person, { accountNumber, ifscCode }) : undefined;
    if (isProved && id) payLandlordTo(person, id, { accountNo: accountNumber, ifsc: ifscCode });
    if (bankUid && feature === 'SCCA') selectForFeature(person, ({ uid }) => uid === bankUid, feature);
    return {
      status: true,
      nameMatched: isProved,
      nameMismatched: !isProved,
      accountHolderName: ownerOf(person, fate, id),
      accountNo: accountNumber,
      bankUid,
    };
  },
);

on<Check & { vpa: string }>('pennyDropUpiV2', 'POST', ({ person, body }) => {
  const fate = fateOf(person, body.vpa);
  if (fate === 'LOCKED') return reply(412, {});
  if (fate === 'UNKNOWN') return reply(400, {});
  if (fate === 'PROVED' && body.id) payLandlordTo(person, body.id, { vpa: body.vpa });
  if (fate === 'PROVED' && !body.id) saveAccount(person, { bankVpa: body.vpa });
  return {
    status: fate === 'PROVED',
    nameMatched: fate !== 'OTHER_NAME',
    accountHolderName: ownerOf(person, fate, body.id),
    pennyDropTxnRefId: 'R-9',
    timeStamp: new Date().toISOString(),
  };
});
