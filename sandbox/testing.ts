import { setServerTime } from '../core/helpers/serverTime';
import { timeScale } from '../core/requests/timing';
import { authSession } from '../core/session/authSession';
import { endSession } from '../core/session/endSession';
import { GLOBAL_DATA } from '../core/session/GLOBAL_DATA';
import { type MessageSockets, messageSockets } from '../platform/messageSocket';
import { openLine } from './aggregator/openLine';
import { NO_ANSWER } from './answering';
import { company } from './company';
import { reset } from './console';
import { planAnswer } from './journal';
import { installPhone } from './phone/installPhone';
import { phone } from './phone/phone';
import { signInAtOnce } from './phones';
import type { Person } from './records/person';
import { signInApp } from './signInApp';
import { personNamed } from './state';

// For unit tests: the app talks to the backend through `fetch`, as it always does.

export { journal as requests } from './journal';
export { personNamed } from './state';
export { phone };

/** What the backend answers to the next request of a key; `times` for more than one, status 0 for no answer. */
export const mockNextResponse = planAnswer;

/**
 * The backend does what it is asked next, but only after the app has looked for it in vain. That waits as long as a busy
 * machine needs.
 */
export function confirmLate(key: string): void {
  timeScale.speed = 10;
  planAnswer({ key, bookedAfterMs: 500 });
}

/** The app as it is when that person has signed in and the router has read the account. */
export async function signInAs(name: string): Promise<Person> {
  const person = personNamed(name);
  await signInApp(signInAtOnce(person));
  const { product, firstName, lastName, cardHolderToken, cards, status } = person;
  Object.assign(GLOBAL_DATA, {
    product: product.productCode,
    tenantId: product.tenantId,
    bankCode: product.bankCode,
    relationshipLevel: product.relationshipLevel,
    network: cards[0]?.network ?? null,
    cardToken: cards[0]?.cardToken ?? null,
    firstName,
    lastName,
    cardHolderToken,
    cardProductId: `cp-${cardHolderToken}`,
    appDashboardState: status === 'CARD_HOLDER' ? 3 : 0,
  });
  return person;
}

const aborted = () => Object.assign(new Error('Aborted'), { name: 'AbortError' });

/** The backend behind `fetch`: an abort and a broken connection reject, as they do on a phone. */
const fetchFromCompany: typeof fetch = async (input, { signal, ...init } = {}) => {
  if (signal?.aborted) throw aborted();
  const answer = company.request(input instanceof Request ? input : String(input), init);
  const abort = new Promise<never>((_, reject) => signal?.addEventListener('abort', () => reject(aborted())));
  const response = await Promise.race([answer, abort]);
  if (response.headers.has(NO_ANSWER)) throw new TypeError('Network request failed');
  return response;
};

/** The payment SDK hears no more of what its customer has done on its page with that press. */
export function loseSdkAnswer(choice: string): void {
  const { fetch } = globalThis;
  globalThis.fetch = async (...call) => {
    const answer = await fetch(...call);
    if (String(call[1]?.body).includes(`"${choice}"`)) throw new TypeError('Network request failed');
    return answer;
  };
}

/** The aggregator without a network between. */
const openToAggregator: MessageSockets['open'] = (_, { onOpen, onMessage, onLost }) => {
  let isOpen = true;
  const hear = openLine({
    send: (text) => isOpen && onMessage(text),
    drop: () => isOpen && onLost(),
  });
  queueMicrotask(onOpen);
  return {
    send: hear,
    close: () => {
      isOpen = false;
    },
  };
};

/** Takes the phone to another time zone, such as "America/Los_Angeles", for the rest of the test. */
export function travelTo(zone: string): void {
  // Jest gives tests a copy of `process`, which moves no clock: functions from outside know the real one.
  const process: NodeJS.Process = Buffer.constructor('return process')();
  process.env.TZ = zone;
}

let mendClock = () => {};

/** For the rest of the test the phone's clock is that many seconds ahead, and an answer of the backend has shown it. */
export function setPhoneClock(ahead: number): void {
  mendClock();
  const clock = Date;
  const { now } = clock;
  clock.now = () => now() + ahead * 1000;
  mendClock = () => {
    clock.now = now;
  };
  setServerTime(new Date(now()).toUTCString(), clock.now());
}

/** Before each test: nobody is signed in, the phone is empty and in India, and the backend as on its first day. */
export function resetSandbox(): void {
  timeScale.speed = 100;
  travelTo('Asia/Kolkata');
  setPhoneClock(0);
  globalThis.fetch = fetchFromCompany;
  messageSockets.open = openToAggregator;
  reset();
  phone.reset();
  endSession();
  authSession.instanceId = null;
}

installPhone();
