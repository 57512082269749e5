import { randomUUID } from 'node:crypto';
import { idAt, objectAt, objectsAt } from '../../core/helpers/lookups';
import { LONG_CODE } from '../codes';
import { daysFromNow } from '../records/dates';
import type { Person } from '../records/person';
import { allPeople } from '../state';
import { accountsAt, aggregatorFile, type BankAccount } from './banks';

/** State of one app's connection to the simulated account aggregator. */
export interface Talk {
  person?: Person;
  /** Session id at the account aggregator. Undefined until the customer has logged in there. */
  sid?: string;
  /** Verified mobile numbers of the customer. Banks only return accounts that belong to these numbers. */
  numbers: string[];
  /** OTP that the customer must still enter. `accept` is called after the correct OTP. */
  unproved?: { reference: string; accept: () => void };
}

const userIdOf = ({ name }: Person) => `${name}@aa`;
const failed = { status: 'FAILURE' };

function expectCode(talk: Talk, accept: () => void): string {
  const reference = randomUUID();
  talk.unproved = { reference, accept };
  return reference;
}

function isProved(talk: Talk, otp: unknown, reference = talk.unproved?.reference): boolean {
  if (!talk.unproved || otp !== LONG_CODE || reference !== talk.unproved.reference) return false;
  talk.unproved.accept();
  talk.unproved = undefined;
  return true;
}

type Reply = (payload: unknown, talk: Talk, person: Person) => object;

/** Replies to messages that need no login at the account aggregator. */
const openReplies: Readonly<Record<string, (payload: unknown, talk: Talk) => object>> = {
  loginOtp(payload, talk) {
    const person = allPeople().find((each) => userIdOf(each) === idAt('userId', payload));
    if (!person) return failed;
    const accept = () => Object.assign(talk, { person, sid: randomUUID(), numbers: [person.mobile] });
    return { status: 'SEND', otpReference: expectCode(talk, accept) };
  },
  loginOtpVerify(payload, talk) {
    if (!isProved(talk, idAt('otp', payload), idAt('otpReference', payload))) return failed;
    return { status: 'SUCCESS', userId: talk.person && userIdOf(talk.person) };
  },
};

const replies: Readonly<Record<string, Reply>> = {
  userLinkedAccount(_, __, person) {
    const { linked } = aggregatorFile(person);
    return { status: linked.length > 0 ? 'SUCCESS' : 'RECORD-NOT-FOUND', LinkedAccounts: linked };
  },

  discover(payload, { numbers }) {
    const mobileNumber = idAt('mobileNumber', payload) ?? '';
    if (!numbers.includes(mobileNumber)) return { ...failed, DiscoveredAccounts: [] };
    const found = accountsAt(idAt('fipId', payload), mobileNumber);
    return {
      status: 'SUCCESS',
      DiscoveredAccounts: found.map(({ fipId, fipName, ...account }) => account),
    };
  },

  linking(payload, talk, person) {
    const wanted = objectsAt('accounts', payload)?.map((account) => idAt('accRefNumber', account));
    const found = talk.numbers
      .flatMap((number) => accountsAt(idAt('fipId', payload), number))
      .filter(({ accRefNumber }) => wanted?.includes(accRefNumber));
    if (found.length === 0) return failed;
    const file = aggregatorFile(person);
    const accept = () => {
      file.linked = [...new Set([...file.linked, ...found])];
    };
    return { status: 'SUCCESS', RefNumber: expectCode(talk, accept) };
  },
  'confirm-token': (payload, talk) =>
    isProved(talk, idAt('otp', payload), idAt('RefNumber', payload)) ? { status: 'SUCCESS' } : failed,

  mobileVerification(payload, talk) {
    const mobileNumber = idAt('mobileNumber', payload);
    if (!mobileNumber) return failed;
    expectCode(talk, () => talk.numbers.push(mobileNumber));
    return { status: 'SEND' };
  },
  mobileVerificationVerify: (payload, talk) =>
    isProved(talk, idAt('otp', payload)) ? { status: 'ACCEPT' } : failed,

  consentRequestDetails: () => ({
    status: 'REQUESTED',
    Purpose: { text: 'To show your balances and transactions' },
    fetchType: 'PERIODIC',
    Frequency: { value: 1, unit: 'DAY' },
    DataLife: { value: 1, unit: 'YEAR' },
    DataDateTimeRange: {
      from: `${daysFromNow(-180)}T00:00:00.000Z`,
      to: `${daysFromNow(365)}T00:00:00.000Z`,
    },
    FIU: { id: 'quorvel-fiu' },
  }),

  accountConsentRequest(payload, _, person) {
    const handle = idAt('consentHandle', payload);
    const { linked, consents } = aggregatorFile(person);
    const wanted = idAt('accRefNumber', objectAt('account', payload));
    const account: BankAccount | undefined = linked.find(({ accRefNumber }) => accRefNumber === wanted);
    // Each consent handle is only valid for one bank account.
    if (!handle || !account || consents.has(handle)) return failed;
    consents.set(handle, account);
    return { status: 'SUCCESS', fipConsentInfos: [{ consentId: `c-${handle}` }] };
  },

  logout(_, talk) {
    talk.sid = undefined;
    return { status: 'SUCCESS' };
  },
};

/** Returns the aggregator's reply to a message. Undefined if the message type is unknown. */
export function replyTo(name: string, message: unknown, talk: Talk): object | undefined {
  const payload = objectAt('payload', message);
  if (Object.hasOwn(openReplies, name)) return openReplies[name](payload, talk);
  if (!Object.hasOwn(replies, name)) return undefined;
  const isKnown = talk.sid !== undefined && idAt('header.sid', message) === talk.sid;
  return isKnown && talk.person ? replies[name](payload, talk, talk.person) : failed;
}
