import { randomUUID } from 'node:crypto';
import { olderToken } from './answers/olderUpi';
import type { Owner } from './phone/owner';
import type { Person } from './records/person';
import { openSession, signUpPhone } from './sessions';

/** Data on a person's phone before the app starts. */
export interface StoredOnPhone {
  /** Values in the secure storage, by key. */
  secure: Record<string, unknown>;
  /** Values in the secure storage of earlier app versions, by key. */
  olderSecure: Record<string, unknown>;
  /** Strings in the plain key-value storage, by key. */
  plain: Record<string, string>;
  remoteConfig: Person['remoteConfig'];
  /** True if the app can read the SIM card. This is the case if the person already uses UPI on this phone. */
  mayReadSim: boolean;
  owner: Owner;
}

/** The second account is unknown to the backend, to test the sign-in with a wrong account. */
export const ownerOf = ({ email, otherContacts = 0 }: Person): Owner => ({
  emails: [email, 'somebody.else@example.com'].filter(Boolean),
  otherContacts,
});

/** Returns the data of a person's phone: with an earlier sign-up, or new. */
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
 * Returns the data of the phone that `/?as=` creates. A new phone has no SIM binding for UPI, even if the person's last
 * phone had one.
 */
export function handOutPhone(person: Person): StoredOnPhone {
  if (person.phone === 'NEW') person.upi.phone = 'FRESH';
  return phoneOf(person);
}

/** Returns the data that the app has after a sign-in, for tests that skip the sign-in pages. */
export const signInAtOnce = (person: Person) => ({
  ...phoneOf(person),
  session: openSession(person),
  customerNo: person.customerNo,
  ...accountFlags(person),
});

/** Returns the customer type that is part of the sign-in response. */
export const accountFlags = ({ flags, skipToUpi }: Person) => ({
  eligible: flags.eligible,
  family: flags.family,
  skipToUpi,
});
