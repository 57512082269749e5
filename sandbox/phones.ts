import { randomUUID } from 'node:crypto';
import { olderToken } from './answers/olderUpi';
import type { Owner } from './phone/owner';
import type { Person } from './records/person';
import { openSession, signUpPhone } from './sessions';

/** What somebody's phone holds before the app starts. */
export interface StoredOnPhone {
  /** Values of the secure store, by key. */
  secure: Record<string, unknown>;
  /** The same of the store that earlier versions of the app used. */
  olderSecure: Record<string, unknown>;
  /** Texts of the plain key-value store, by key. */
  plain: Record<string, string>;
  remoteConfig: Person['remoteConfig'];
  /** UPI is in use there, so the app was allowed what that needs. */
  mayReadSim: boolean;
  owner: Owner;
}

/** One account on their phones is unknown to the backend. */
export const ownerOf = ({ email, otherContacts = 0 }: Person): Owner => ({
  emails: [email, 'somebody.else@example.com'].filter(Boolean),
  otherContacts,
});

/** A phone on which that person signed up earlier, or a new one. */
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

/** The phone that `/?as=` hands out. One that is out of its box has no SIM bound for UPI, whatever the last one had. */
export function handOutPhone(person: Person): StoredOnPhone {
  if (person.phone === 'NEW') person.upi.phone = 'FRESH';
  return phoneOf(person);
}

/** What the app knows right after a sign-in, without the way there. */
export const signInAtOnce = (person: Person) => ({
  ...phoneOf(person),
  session: openSession(person),
  customerNo: person.customerNo,
  ...accountFlags(person),
});

/** The part of an authorisation's answer that tells the app who it has before it. */
export const accountFlags = ({ flags, skipToUpi }: Person) => ({
  eligible: flags.eligible,
  family: flags.family,
  skipToUpi,
});
