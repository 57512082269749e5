/*
 * Works out the payload that answers one message on a connection. The message name is looked up
 * first among the replies that need no session, then among those that run only if the message
 * carries the connection's current session id. Login, linking and mobile verification each take
 * two messages: the first stores a pending OTP with a callback, and the second runs that callback
 * once the OTP matches. The session, the person and the verified numbers live on the connection,
 * while linked accounts and consents live in the person's aggregator file.
 */
import { randomUUID } from 'node:crypto';
import { idAt, objectAt, objectsAt } from '../../core/helpers/lookups';
import { LONG_CODE } from '../codes';
import { daysFromNow } from '../records/dates';
import type { Person } from '../records/person';
import { allPeople } from '../state';
import { accountsAt, aggregatorFile, type BankAccount } from './banks';

/** State of one app's connection to the simulated account aggregator. */
export interface Connection {
  person?: Person;
  /** Session id at the account aggregator. Undefined until the customer has logged in there. */
  sid?: string;
  /** Verified mobile numbers of the customer. Banks only return accounts that belong to these numbers. */
  numbers: string[];
  /** OTP that the customer must still enter. `accept` is called after the correct OTP. */
  pendingOtp?: { reference: string; accept: () => void };
}

const userIdOf = ({ name }: Person) => `${name}@aa`;
const failed = { status: 'FAILURE' };

/**
 * A connection holds one pending OTP at a time. A new request replaces the old one, even if that
 * belonged to a different step, and the old reference then no longer matches. The effect of a step
 * waits in `accept` until the OTP is proved.
 */
function expectCode(connection: Connection, accept: () => void): string {
  const reference = randomUUID();
  connection.pendingOtp = { reference, accept };
  return reference;
}

/**
 * Without a reference, the pending one is compared with itself, so the OTP alone decides.
 * `mobileVerificationVerify` relies on this, because `mobileVerification` gives the app no
 * reference. A failed attempt leaves the pending OTP in place, so the customer can try again.
 */
function isProved(
  connection: Connection,
  otp: unknown,
  reference = connection.pendingOtp?.reference,
): boolean {
  if (!connection.pendingOtp || otp !== LONG_CODE || reference !== connection.pendingOtp.reference)
    return false;
  connection.pendingOtp.accept();
  // Makes the OTP usable once: repeating the same message finds nothing pending and fails.
  connection.pendingOtp = undefined;
  return true;
}

type Reply = (payload: unknown, connection: Connection, person: Person) => object;

/** Replies to messages that need no login at the account aggregator. */
const openReplies: Readonly<Record<string, (payload: unknown, connection: Connection) => object>> = {
  loginOtp(payload, connection) {
    const person = allPeople().find((each) => userIdOf(each) === idAt('userId', payload));
    if (!person) return failed;
    // Replaces the list of numbers instead of adding to it, so numbers verified before a new login
    // are dropped and only the person's own mobile number remains.
    const accept = () => Object.assign(connection, { person, sid: randomUUID(), numbers: [person.mobile] });
    return { status: 'SEND', otpReference: expectCode(connection, accept) };
  },
  loginOtpVerify(payload, connection) {
    if (!isProved(connection, idAt('otp', payload), idAt('otpReference', payload))) return failed;
    // The login callback sets `person` while `isProved` runs, so the user id has to be read after
    // that check.
    return { status: 'SUCCESS', userId: connection.person && userIdOf(connection.person) };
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
    // Each account is sent without the id and name of its bank; the other fields pass through
    // unchanged.
    return {
      status: 'SUCCESS',
      DiscoveredAccounts: found.map(({ fipId, fipName, ...account }) => account),
    };
  },

  linking(payload, connection, person) {
    const wanted = objectsAt('accounts', payload)?.map((account) => idAt('accRefNumber', account));
    // Searches the accounts of all verified numbers, so the app can link accounts that it
    // discovered under different numbers in one message. Without a list of wanted accounts the
    // filter keeps nothing, and the reply is a failure.
    const found = connection.numbers
      .flatMap((number) => accountsAt(idAt('fipId', payload), number))
      .filter(({ accRefNumber }) => wanted?.includes(accRefNumber));
    if (found.length === 0) return failed;
    const file = aggregatorFile(person);
    const accept = () => {
      // A Set compares objects by identity, so an account that is linked again is kept once only
      // if `accountsAt` returns the same object. `file.linked` is read when the OTP is accepted,
      // not when it is requested.
      file.linked = [...new Set([...file.linked, ...found])];
    };
    return { status: 'SUCCESS', RefNumber: expectCode(connection, accept) };
  },
  'confirm-token': (payload, connection) =>
    isProved(connection, idAt('otp', payload), idAt('RefNumber', payload)) ? { status: 'SUCCESS' } : failed,

  mobileVerification(payload, connection) {
    const mobileNumber = idAt('mobileNumber', payload);
    if (!mobileNumber) return failed;
    // The number counts as verified only after the OTP. From then on `discover` accepts it and
    // `linking` searches its accounts too.
    expectCode(connection, () => connection.numbers.push(mobileNumber));
    return { status: 'SEND' };
  },
  mobileVerificationVerify: (payload, connection) =>
    isProved(connection, idAt('otp', payload)) ? { status: 'ACCEPT' } : failed,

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
    // `fipDataFetch` later finds the account under this handle. The handle "pooja-1" gives the
    // consent id "c-pooja-1", and a second request with that handle fails.
    consents.set(handle, account);
    return { status: 'SUCCESS', fipConsentInfos: [{ consentId: `c-${handle}` }] };
  },

  logout(_, connection) {
    // Without a session id, messages that need a login fail. The person and the numbers stay on
    // the connection until the next login overwrites them.
    connection.sid = undefined;
    return { status: 'SUCCESS' };
  },
};

/** Returns the aggregator's reply to a message. Undefined if the message type is unknown. */
export function replyTo(name: string, message: unknown, connection: Connection): object | undefined {
  const payload = objectAt('payload', message);
  // `Object.hasOwn` keeps inherited names such as "toString" from being taken for a reply.
  if (Object.hasOwn(openReplies, name)) return openReplies[name](payload, connection);
  if (!Object.hasOwn(replies, name)) return undefined;
  // The first condition matters before the login: a message without a session id would otherwise
  // match the connection's undefined one.
  const isKnown = connection.sid !== undefined && idAt('header.sid', message) === connection.sid;
  return isKnown && connection.person ? replies[name](payload, connection, connection.person) : failed;
}
