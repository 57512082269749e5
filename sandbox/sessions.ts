import { randomUUID } from 'node:crypto';
import type { Person } from './records/person';
import { personNamed } from './state';

/**
 * Phone on which a customer has signed up.
 * Each login issues a new token. The backend accepts both the new token and the previous one, because the new token may
 * not have reached the phone.
 */
interface SignedUpPhone {
  person: string;
  accepted: string;
  issued?: string;
  pin?: string;
  fingerprint?: string;
  refusal?: Person['refusal'];
  wrongAttempts: number;
}

const ATTEMPTS = 5;

let phones: SignedUpPhone[] = [];
let sessions = new Map<string, string>();

export function resetSignIns(): void {
  phones = [];
  sessions = new Map();
}

/** Returns all phones and sessions as JSON. `restoreSignIns` reads this text after a restart of the server. */
export const saveSignIns = (): string => JSON.stringify({ phones, sessions: [...sessions] });

export function restoreSignIns(text: string): void {
  const saved = JSON.parse(text);
  phones = saved.phones;
  sessions = new Map(saved.sessions);
}

/**
 * Registers a phone and returns its first token. The customer sets the app PIN later, unless `earlier` already contains
 * an app PIN.
 */
export function signUpPhone(
  person: Person,
  earlier: Pick<SignedUpPhone, 'pin' | 'fingerprint' | 'refusal'> = {},
): string {
  const accepted = randomUUID();
  phones.push({ person: person.name, accepted, wrongAttempts: 0, ...earlier });
  return accepted;
}

/**
 * Finds the phone that has a token. Without a token, returns undefined, because `includes` would match every phone
 * whose `issued` is undefined.
 */
const phoneWith = (token: string | undefined) =>
  token ? phones.find((phone) => [phone.accepted, phone.issued].includes(token)) : undefined;

/** Ends all sessions of a customer and locks the customer's other phones, because an old phone may be lost. */
function lockOtherPhones(own: SignedUpPhone): void {
  for (const phone of phones)
    if (phone !== own && phone.person === own.person)
      Object.assign(phone, { pin: undefined, fingerprint: undefined, refusal: 'BIND_SIM' });
  for (const [session, person] of sessions) if (person === own.person) sessions.delete(session);
}

/**
 * Saves the app PIN or the biometric secret of the phone that has this token. Returns the phone's owner, or undefined
 * if no phone has the token.
 */
export function setSecret(token: string, kind: 'pin' | 'fingerprint', secret: string): Person | undefined {
  const phone = phoneWith(token);
  if (!phone) return undefined;
  // Locks the customer's other phones when the app PIN is set, because this step completes the sign-up on the new
  // phone.
  if (kind === 'pin') lockOtherPhones(phone);
  phone[kind] = secret;
  phone.refusal = undefined;
  phone.wrongAttempts = 0;
  return personNamed(phone.person);
}

export interface Secret {
  identifierType: 'PIN' | 'FINGERPRINT';
  authToken: string;
  customerNo: string;
  secret: string;
}
type Refusal = 'WRONG' | NonNullable<Person['refusal']>;

/**
 * Returns the phone if the app PIN or the biometric secret is correct, otherwise the reason why the login is refused.
 * Counts wrong attempts.
 */
export function checkSecret(given: Secret): Refusal | SignedUpPhone {
  const { identifierType, authToken, customerNo, secret } = given;
  const phone = phoneWith(authToken);
  if (!phone || personNamed(phone.person).customerNo !== customerNo) return 'WRONG';
  if (phone.refusal) return phone.refusal;
  if (phone.wrongAttempts >= ATTEMPTS) return 'TOO_MANY_ATTEMPTS';
  const right = identifierType === 'PIN' ? phone.pin : phone.fingerprint;
  if (right === undefined || secret !== right) {
    phone.wrongAttempts++;
    return 'WRONG';
  }
  phone.wrongAttempts = 0;
  return phone;
}

/** Returns the phone's next token if the login is correct. The app must confirm this token with `authorize`. */
export function logIn(secret: Secret): Refusal | { authToken: string } {
  const phone = checkSecret(secret);
  if (typeof phone === 'string') return phone;
  phone.accepted = secret.authToken;
  phone.issued = randomUUID();
  return { authToken: phone.issued };
}

/**
 * Opens a session. `oldToken` must be the last accepted token of the phone, and `newToken` the token that `logIn` has
 * just returned.
 */
export function authorize(
  oldToken: string,
  newToken: string,
): { person: Person; session: string } | undefined {
  const phone = phones.find((each) => each.accepted === oldToken && each.issued === newToken);
  if (!phone || !newToken) return undefined;
  phone.accepted = newToken;
  phone.issued = undefined;
  const person = personNamed(phone.person);
  return { person, session: openSession(person) };
}

export function openSession(person: Person): string {
  const session = randomUUID();
  sessions.set(session, person.name);
  return session;
}

export function personOfSession(session: string | null | undefined): Person | undefined {
  const name = session && sessions.get(session);
  return name ? personNamed(name) : undefined;
}

export function endSessions(session?: string): void {
  if (session === undefined) sessions.clear();
  else sessions.delete(session);
}
