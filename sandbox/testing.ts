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

// Helpers for unit tests. The app's calls of `fetch` go to the simulated backend, without a network.

export { journal as requests } from './journal';
export { personNamed } from './state';
export { phone };

/**
 * Plans the response to the next request for an endpoint. `key` is the endpoint's key, `times` the number of requests
 * that get this response, and `status: 0` closes the connection without a response.
 */
export const mockNextResponse = planAnswer;

/**
 * Makes the next request to an endpoint fail with a broken connection. The backend still processes this request, but
 * only after the app has stopped checking for the result.
 */
export function confirmLate(key: string): void {
  timeScale.speed = 10;
  planAnswer({ key, bookedAfterMs: 500 });
}

/** Logs a test customer in. Also sets the data that the app usually loads after the login. */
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

/**
 * Replaces `fetch` by calls to the simulated backend. Rejects if the request is aborted or the connection breaks, as on
 * a phone.
 */
const fetchFromCompany: typeof fetch = async (input, { signal, ...init } = {}) => {
  if (signal?.aborted) throw aborted();
  const answer = company.request(input instanceof Request ? input : String(input), init);
  const abort = new Promise<never>((_, reject) => signal?.addEventListener('abort', () => reject(aborted())));
  const response = await Promise.race([answer, abort]);
  if (response.headers.has(NO_ANSWER)) throw new TypeError('Network request failed');
  return response;
};

/**
 * Breaks the connection after the customer has pressed the button `choice` on a page of the payment SDK. The payment
 * provider still processes this choice.
 */
export function loseSdkAnswer(choice: string): void {
  const { fetch } = globalThis;
  globalThis.fetch = async (...call) => {
    const answer = await fetch(...call);
    if (String(call[1]?.body).includes(`"${choice}"`)) throw new TypeError('Network request failed');
    return answer;
  };
}

/** Connects the app to the simulated account aggregator without a network. */
const openToAggregator: MessageSockets['open'] = (_, { onOpen, onMessage, onLost }) => {
  let isOpen = true;
  const handleMessage = openLine({
    send: (text) => isOpen && onMessage(text),
    drop: () => isOpen && onLost(),
  });
  queueMicrotask(onOpen);
  return {
    send: handleMessage,
    close: () => {
      isOpen = false;
    },
  };
};

/** Changes the phone's time zone until the end of the test. `zone` is a name such as "America/Los_Angeles". */
export function travelTo(zone: string): void {
  // Jest gives each test a copy of `process`, in which `env.TZ` has no effect. `Buffer.constructor` is the `Function`
  // constructor from outside the test, so its functions access the real `process`.
  const process: NodeJS.Process = Buffer.constructor('return process')();
  process.env.TZ = zone;
}

let mendClock = () => {};

/**
 * Sets the phone's clock `ahead` seconds ahead of the backend's clock until the end of the test. The app already knows
 * the difference.
 */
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

/**
 * Resets the sandbox before each test: no customer is logged in, the phone is empty and in India, and the backend has
 * its initial data.
 */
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
