import { randomUUID } from 'node:crypto';
import { olderToken } from './answers/olderUpi';
import type { Owner } from './phone/owner';
import type { Person } from './records/person';
import { openSession, signUpPhone } from './sessions';

/** Data that is stored on a customer's phone before the app starts. */
export interface StoredOnPhone {
  /** Values in the phone's secure storage, by key. */
  secure: Record<string, unknown>;
  /** Values that an earlier version of the app has written to its secure storage, by key. */
  olderSecure: Record<string, unknown>;
  /** Unencrypted strings in the phone's key-value storage, by key. */
  plain: Record<string, string>;
  remoteConfig: Person['remoteConfig'];
  /** True if the app may read the SIM card. Customers who use UPI on this phone have already given this permission. */
  mayReadSim: boolean;
  owner: Owner;
}

/**
 * Returns the email accounts and the number of contacts on a customer's phone. The backend doesn't know the second
 * account, so that developers can test a login with the wrong account.
 */
export const ownerOf = ({ email, otherContacts = 0 }: Person): Owner => ({
  emails: [email, 'somebody.else@example.com'].filter(Boolean),
  otherContacts,
});

/**
 * Returns the data that the app finds on a customer's phone when it starts. If the customer hasn't signed up on the
 * phone yet, the data contains no login.
 */
export function phoneOf(person: Person): StoredOnPhone {
  const { phone, pin, refusal, product, cards, customerNo, remoteConfig } = person;
  const owner = ownerOf(person);
  const mayReadSim = person.upi.phone === 'LINKED';
  const olderSecure: StoredOnPhone['olderSecure'] = person.olderUpi
    ? { TOKEN_OBJECT: olderToken(person) }
    : {};
  if (phone === 'NEW') return { secure: {}, olderSecure, plain: {}, remoteConfig, mayReadSim, owner };
  const fingerPrintPin = phone === 'BIOMETRICS' ? randomUUID() : null;
  const authToken = signUpPhone(person, { pin, refusal, fingerprint: fingerPrintPin ?? undefined });
  return {
    secure: {
      TOKEN_OBJECT: { authToken, fingerPrintPin },
      APP_PIN_SET: fingerPrintPin ? '2' : '1',
      customerProduct: { customerProductDetails: [{ ...product, networkCode: cards[0]?.network }] },
    },
    olderSecure,
    plain: { custNo: customerNo },
    remoteConfig,
    mayReadSim,
    owner,
  };
}

/**
 * Returns the data of the simulated phone that a developer opens with a URL such as `/?as=asha`. If this phone is new,
 * it isn't registered for UPI, even if the customer's last phone was.
 */
export function setUpPhone(person: Person): StoredOnPhone {
  if (person.phone === 'NEW') person.upi.phone = 'FRESH';
  return phoneOf(person);
}

/** Returns the data that the app has after a login, for tests that skip the login pages. */
export const signInAtOnce = (person: Person) => ({
  ...phoneOf(person),
  session: openSession(person),
  customerNo: person.customerNo,
  ...accountFlags(person),
});

/** Returns the fields of the login response that describe the type of customer. */
export const accountFlags = ({ flags, skipToUpi }: Person) => ({
  eligible: flags.eligible,
  family: flags.family,
  skipToUpi,
});
