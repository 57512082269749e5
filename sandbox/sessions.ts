import { randomUUID } from 'node:crypto';
import type { Person } from './records/person';
import { personNamed } from './state';

/**
 * Phone with a completed sign-up. Each login issues a new token. The backend accepts both the last used token and the
 * new one, because the new token may not have reached the phone.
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

/** Returns phones and sessions as JSON, for a restart of the server. */
export const saveSignIns = (): string => JSON.stringify({ phones, sessions: [...sessions] });

export function restoreSignIns(text: string): void {
  const saved = JSON.parse(text);
  phones = saved.phones;
  sessions = new Map(saved.sessions);
}

/** Adds a phone and returns its first token. The PIN is set later, unless `earlier` contains one. */
export function signUpPhone(
  person: Person,
  earlier: Pick<SignedUpPhone, 'pin' | 'fingerprint' | 'refusal'> = {},
): string {
  const accepted = randomUUID();
  phones.push({ person: person.name, accepted, wrongAttempts: 0, ...earlier });
  return accepted;
}

/**
 * Finds the phone that has this token. Checks `token` first, because an undefined token would match phones without an
 * issued token.
 */
const phoneWith = (token: string | undefined) =>
  token ? phones.find((phone) => [phone.accepted, phone.issued].includes(token)) : undefined;

/** Ends all sessions of the person and locks their other phones, because an old phone may be lost. */
function endElsewhere(own: SignedUpPhone): void {
  for (const phone of phones)
    if (phone !== own && phone.person === own.person)
      Object.assign(phone, { pin: undefined, fingerprint: undefined, refusal: 'BIND_SIM' });
  for (const [session, person] of sessions) if (person === own.person) sessions.delete(session);
}

/** Sets the PIN or biometric secret of the phone with this token. Returns the phone's owner. */
export function setSecret(token: string, kind: 'pin' | 'fingerprint', secret: string): Person | undefined {
  const phone = phoneWith(token);
  if (!phone) return undefined;
  // Setting the PIN completes the sign-up.
  if (kind === 'pin') endElsewhere(phone);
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
 * Returns the phone if the PIN or biometric secret is correct, otherwise the reason for the refusal. Wrong attempts are
 * counted.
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

/** Returns the phone's next token, which becomes valid with `authorize`. */
export function logIn(secret: Secret): Refusal | { authToken: string } {
  const phone = checkSecret(secret);
  if (typeof phone === 'string') return phone;
  phone.accepted = secret.authToken;
  phone.issued = randomUUID();
  return { authToken: phone.issued };
}

/** Opens a session if `oldToken` is the last accepted token and `newToken` was just issued. */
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

/** Ends one session, or all sessions if `session` is undefined. */
export function endSessions(session?: string): void {
  if (session === undefined) sessions.clear();
  else sessions.delete(session);
}
