import { randomUUID } from 'node:crypto';
import type { Person } from './records/person';
import { personNamed } from './state';

/**
 * A phone on which somebody signed up. It holds one token, and every login gives it a new one: the backend
 * knows the last one it accepted and the one it issued since, whose arrival it can't be sure of.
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

/** Phones and sessions as one text, for a company that is started again. */
export const saveSignIns = (): string => JSON.stringify({ phones, sessions: [...sessions] });

export function restoreSignIns(text: string): void {
  const saved = JSON.parse(text);
  phones = saved.phones;
  sessions = new Map(saved.sessions);
}

/** Gives the phone its first token. A PIN follows, where it has none from earlier. */
export function signUpPhone(
  person: Person,
  earlier: Pick<SignedUpPhone, 'pin' | 'fingerprint' | 'refusal'> = {},
): string {
  const accepted = randomUUID();
  phones.push({ person: person.name, accepted, wrongAttempts: 0, ...earlier });
  return accepted;
}

/** A phone without an issued token must not answer to a request without one. */
const phoneWith = (token: string | undefined) =>
  token ? phones.find((phone) => [phone.accepted, phone.issued].includes(token)) : undefined;

/** Once somebody has signed up with their number, nothing is signed in elsewhere, say on a phone that was lost. */
function endElsewhere(own: SignedUpPhone): void {
  for (const phone of phones)
    if (phone !== own && phone.person === own.person)
      Object.assign(phone, { pin: undefined, fingerprint: undefined, refusal: 'BIND_SIM' });
  for (const [session, person] of sessions) if (person === own.person) sessions.delete(session);
}

/** Sets the PIN or the biometric secret of the phone with that token; answers whose phone it is. */
export function setSecret(token: string, kind: 'pin' | 'fingerprint', secret: string): Person | undefined {
  const phone = phoneWith(token);
  if (!phone) return undefined;
  // A sign-up ends with its PIN.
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

/** Whether the secret is that of the phone with this token. The wrong ones are counted. */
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

/** A login answers the phone's next token, which counts once it is authorised. */
export function logIn(secret: Secret): Refusal | { authToken: string } {
  const phone = checkSecret(secret);
  if (typeof phone === 'string') return phone;
  phone.accepted = secret.authToken;
  phone.issued = randomUUID();
  return { authToken: phone.issued };
}

/** Opens a session when the old token is the last accepted one and the new one was just issued. */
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

/** Ends one session, or all of them. */
export function endSessions(session?: string): void {
  if (session === undefined) sessions.clear();
  else sessions.delete(session);
}
