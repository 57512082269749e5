/*
 * Simulates the steps that prepare a customer for UPI payments, with all progress kept in the
 * person's `upi` record. As with payments, an `on` endpoint mostly just prepares a request, and
 * the `onSdk` handler of the same action reads or changes that record. Binding the SIM sets the
 * state of the phone, linking copies an account that the customer holds into `upi.accounts`, and a
 * PIN can be set only for an account that is linked. UPI numbers are kept in a separate list.
 */
import { PRODUCT_CONSTANTS } from '../../core/records/PRODUCT_CONSTANTS';
import { on } from '../handlers';
import { onSdk, preparedRequest } from '../provider';
import type { Person } from '../records/person';
import { CARD_BANK, type HeldAccount, heldAccount } from '../records/upi';
import { BACK } from '../sdkPages';
import { listed } from './upi';

// Simulates the UPI setup: SIM binding, linked accounts, UPI PINs and UPI numbers.

const prepared = (person: Person, action: string, fields?: object) => ({
  RESPONSE: preparedRequest(person, action, fields),
});

// Endpoints for SIM binding

interface Sim {
  /** Mobile number of the SIM card. Undefined if the SIM card doesn't report its number. */
  number?: string;
}
on<Sim>('bindAndActivate', 'POST', ({ person, body }) =>
  prepared(person, 'bindDevice', { simNumber: body.number }),
);
onSdk<{ simNumber?: string }>('bindDevice', ({ upi, mobile }, { simNumber }, [choice]) => {
  // Comes before the page, so that a customer without attempts isn't asked to send the SMS.
  if (upi.bindings === 0)
    return {
      error: true,
      errorCode: 'BIND_DEVICE_LIMIT_EXCEEDED',
      errorMessage: 'You have no attempts left on this phone',
    };
  if (!choice) {
    const text = 'QVUPI 48213 Do not change this text';
    return { page: { title: 'Send this SMS to 9220500001?', text, choices: ['Send', 'Cancel'] } };
  }
  // Counted only after a button is pressed; showing the page is free. 'Cancel' and a wrong SIM
  // card cost an attempt too: starting from 3, three failures lead to 0 and the next request is
  // refused.
  upi.bindings -= 1;
  if (choice !== 'Send')
    return { error: true, errorCode: 'JP_012', errorMessage: 'The verification SMS was not sent.' };
  // A SIM card that doesn't report its number can't be compared, so it passes.
  if (simNumber && simNumber !== mobile)
    return {
      error: true,
      errorCode: 'JP_012',
      errorMessage: 'The SMS didn’t come from your registered number.',
    };
  // Success restores all attempts. A customer who already has linked accounts gets them back at
  // once and skips the BOUND state. Otherwise `cameBack` is false, and spreading it adds nothing.
  upi.bindings = 3;
  upi.phone = upi.accounts.length > 0 ? 'LINKED' : 'BOUND';
  const cameBack = upi.phone === 'LINKED' && { vpaAccounts: upi.accounts.map(listed) };
  return { payload: { status: 'SUCCESS', ...cameBack } };
});
on('setSimDetails', 'POST', () => ({}));

// Endpoints for linked accounts

const bankNames: Readonly<Record<string, string>> = PRODUCT_CONSTANTS.bankName;

/** Returns the accounts that the customer can link to UPI, including the RuPay card if it is active. */
function accountsOf({ cards, cardHolderToken, upi, product }: Person): HeldAccount[] {
  // The entry for the card is built anew on each call. Its id comes from the card holder's token
  // and is therefore the same each time, which the checks for linked accounts rely on. Its balance
  // of 0 doesn't limit payments, because those ask `payingCard` about credit accounts.
  const card = cards.find(({ network, cardStatus }) => network === 'RUPAY' && cardStatus === 'ACTIVE');
  // This is the person's own array, not a copy, so callers must not change the result.
  if (!card) return upi.held;
  return [
    heldAccount({
      referenceId: `ref-${cardHolderToken}-card`,
      bankName: bankNames[product.bankCode] ?? product.bankCode,
      bankCode: CARD_BANK,
      ifsc: `${product.bankCode}L0000100`,
      type: 'CREDIT',
      maskedAccountNumber: `XXXXXX${card.number.slice(-4)}`,
      supportedFeatures: { aadhaar: 'false', lite: 'false' },
      balance: 0,
    }),
    ...upi.held,
  ];
}

interface Discovery {
  bank: string;
  accountType?: string;
  filterAlreadyLinked?: boolean;
}
/**
 * Account types that aren't listed here, including an omitted one, search for savings and current
 * accounts.
 */
const kinds: Readonly<Record<string, readonly string[]>> = { CREDIT: ['CREDIT'], UPICREDIT: ['CREDITLINE'] };

on<Discovery>('getLinkingAccounts', 'POST', ({ person, body }) => prepared(person, 'getAccounts', body));
onSdk<Discovery>('getAccounts', (person, { bank, accountType = '', filterAlreadyLinked }) => {
  const wanted = kinds[accountType] ?? ['SAVINGS', 'CURRENT'];
  const isLinked = (id: string) => person.upi.accounts.some(({ referenceId }) => referenceId === id);
  // The card is found under `CARD_BANK`, not under the bank that issued it. Linked accounts are
  // left out only on request, and the balance is dropped from each account in the answer.
  const accounts = accountsOf(person)
    .filter(({ bankCode, type }) => bankCode === bank && wanted.includes(type))
    .filter(({ referenceId }) => !filterAlreadyLinked || !isLinked(referenceId))
    .map(({ balance: _, ...account }) => account);
  return { payload: { accounts } };
});

/** UPI IDs that other customers already have. */
const taken = ['vikram.menon@qv'];

on('checkVpaAvailability', 'GET', ({ person, query }) => {
  const { upi, firstName, lastName } = person;
  const count = Number(query.get('count'));
  // Lower case comes first, because the pattern would otherwise delete the capitals. 'Anil' and
  // 'Thakur' with a count of 2 give `anil.thakur2@qv`; a count that is missing, 0 or not a number
  // adds nothing. Once an account is linked, its UPI ID is used instead.
  const name = `${firstName}.${lastName}`.toLowerCase().replace(/[^a-z.]/g, '');
  const customerVpa = upi.accounts[0]?.vpa ?? `${name}${count || ''}@qv`;
  return prepared(person, 'checkVpa', { customerVpa });
});
onSdk<{ customerVpa: string }>('checkVpa', (_, { customerVpa }) => ({
  payload: { status: 'SUCCESS', available: String(!taken.includes(customerVpa)) },
}));

interface Link {
  accountReferenceId: string;
  customerVpa: string;
}
on<Link>('linkToVpa', 'POST', ({ person, body }) => prepared(person, 'linkAccount', body));
onSdk<Link>('linkAccount', (person, { accountReferenceId, customerVpa: vpa }) => {
  const { upi } = person;
  const isLinked = upi.accounts.some(({ referenceId }) => referenceId === accountReferenceId);
  const account = accountsOf(person).find(({ referenceId }) => referenceId === accountReferenceId);
  // An account that is already linked needs no match among the available ones. Linking it again
  // succeeds without adding a duplicate.
  if (!isLinked && !account) return { error: true, errorMessage: 'There is no such account' };
  const isPrimary = upi.accounts.length === 0 ? 'true' : 'false';
  // The spread makes a separate copy, so later changes to the linked account, such as its balance,
  // don't reach the held one. Only the first linked account becomes primary.
  if (!isLinked && account) upi.accounts.push({ ...account, vpa, isPrimary });
  upi.phone = 'LINKED';
  const accounts = upi.accounts.filter((each) => each.vpa === vpa).map((each) => listed(each).account);
  return { payload: { status: 'SUCCESS', vpaAccounts: { vpa, accounts } } };
});

interface PinSet extends Link {
  card?: string;
  expiry?: string;
  aadhaarNo?: string;
}
on<PinSet>('upiSetPin', 'POST', ({ person, body }) => prepared(person, 'setPin', body));
onSdk<PinSet>('setPin', (person, { accountReferenceId, card, expiry, aadhaarNo }, [choice]) => {
  const refuse = (gatewayResponseMessage: string) =>
    ({ error: true, errorMessage: 'PIN_NOT_SET', payload: { gatewayResponseMessage } }) as const;
  const account = person.upi.accounts.find(({ referenceId }) => referenceId === accountReferenceId);
  // Either six digits of the Aadhaar number or six card digits with a four-digit expiry will do.
  // Joining card and expiry tests both at once: '123456 1227' passes, while missing values become
  // the text 'undefined' and fail.
  const isProved = aadhaarNo ? /^\d{6}$/.test(aadhaarNo) : /^\d{6} \d{4}$/.test(`${card} ${expiry}`);
  if (!account || !isProved) return refuse('The details are incomplete');
  if (!choice) {
    const text = `${account.bankName} ${account.maskedAccountNumber}`;
    return { page: { title: 'Set your UPI PIN', text, choices: ['Set the PIN', 'Let the bank refuse'] } };
  }
  if (choice === BACK) return { error: true, errorMessage: 'USER_ABORTED' };
  if (choice !== 'Set the PIN') return refuse('The card details don’t match your bank’s records.');
  account.mpinSet = 'true';
  // The linked account is a copy, so the PIN is also noted on the held original. The RuPay card
  // has no original in `upi.held`, because `accountsOf` builds it.
  const held = person.upi.held.find(({ referenceId }) => referenceId === accountReferenceId);
  if (held) held.mpinSet = 'true';
  return { payload: { status: 'SUCCESS', gatewayResponseCode: '00' } };
});

// UPI numbers. To simulate a number that belongs to a UPI ID in another app, end the number with 17. To simulate a
// number that must be ported first, end the number with 18.

interface NumberCheck {
  upiNumber: string;
  command: 'CHECK' | 'PORT';
  vpa: string;
}
on<NumberCheck>('upiNumberAvailability', 'POST', ({ person, body }) =>
  prepared(person, 'checkUpiNumber', body),
);
onSdk<NumberCheck>('checkUpiNumber', ({ upi, firstName }, { upiNumber, command }) => {
  const own = upi.numbers.find((each) => each.upiNumber === upiNumber && each.upiNumberStatus === 'ACTIVE');
  // The customer's own active number wins over the simulated endings. An ending of 17 is reported
  // as taken for both commands.
  const existingVpa = own?.vpa ?? (upiNumber.endsWith('17') && `${firstName.toLowerCase()}@arbor`);
  if (existingVpa) return { payload: { gatewayResponseCode: 'MM17', existingVpa } };
  // Only CHECK asks for porting. A number ending in 18 gives MM18 at first, and 00 when the app
  // repeats the request with PORT.
  const mustPort = upiNumber.endsWith('18') && command === 'CHECK';
  return { payload: { gatewayResponseCode: mustPort ? 'MM18' : '00' } };
});

on<{ upiNumber: string; vpa: string }>('upiNumberCreation', 'POST', ({ person, body }) =>
  prepared(person, 'createUpiNumber', body),
);
onSdk<{ upiNumber: string; vpa: string }>('createUpiNumber', ({ upi }, { upiNumber, vpa }) => {
  // From now on, `checkUpiNumber` reports this number as taken, with this UPI ID.
  upi.numbers.push({ vpa, upiNumber, upiNumberStatus: 'ACTIVE' });
  return { payload: { status: 'SUCCESS' } };
});
