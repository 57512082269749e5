/*
 * Runs `signIn` against a simulated phone and backend and checks four things: the returned
 * outcome, the sent requests, the stored token and the open session. `phoneFor` has to come first,
 * because it fills the phone and returns the function that logs in. Faults such as a mocked status
 * or a failing write are set up after that and before the login they should hit. The phone,
 * `authSession` and `GLOBAL_DATA` are shared state, so a second login in a test continues with
 * what the first one left behind.
 */
import { authSession } from '../../../core/session/authSession';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { SecuredStore } from '../../../core/storage/SecuredStore';
import { keyValueStore } from '../../../platform/keyValueStore';
import { links } from '../../../platform/links';
import { secureStore } from '../../../platform/secureStore';
import { phoneOf } from '../../../sandbox/phones';
import { fillPhone } from '../../../sandbox/signInApp';
import { mockNextResponse, personNamed, phone, requests } from '../../../sandbox/testing';
import type { TokenObject } from '../../../shared/launch/signIn/TokenObject';
import { VynAuth } from '../../../shared/launch/signIn/VynAuth';
import { listenForLinks } from '../../../shared/links/arrivingLinks';
import { signIn } from './signIn';

/** Stores the data of a test customer on the phone. Returns a function that logs in like the page for the PIN. */
async function phoneFor(name: string) {
  await fillPhone(phoneOf(personNamed(name)));
  // A fixed value, so that the first test can compare the whole `identity` that `logIn` sends.
  authSession.instanceId = 'installation-1';
  return (secret = '2580', isWaiting = () => true) =>
    signIn({ pageName: 'AppPinLogIn', identifierType: 'PIN', secret, isWaiting });
}

/**
 * Bodies in the order of sending: index 0 belongs to the first request with this key, index 1 to
 * the second, whether that came from a new login or from the repeat in `tryToSignIn`.
 */
const bodies = (key: string) => requests(key).map(({ body }) => body as Record<string, unknown>);

test('each login with the PIN stores a new token on the phone, which the next login needs', async () => {
  const tryPin = await phoneFor('asha');
  // Must be read before the login, because the login replaces the stored token.
  const first = await SecuredStore.get<TokenObject>('TOKEN_OBJECT');

  expect(await tryPin()).toEqual({ open: 'StatusScreen' });

  const { identity } = bodies('logIn')[0];
  expect(identity).toEqual({
    identifierType: 'PIN',
    authToken: first?.authToken,
    instanceId: 'installation-1',
    customerNo: 'c-100',
  });
  const next = await SecuredStore.get<TokenObject>('TOKEN_OBJECT');
  // `authorize` sends both tokens: the one stored before the login and the one that `logIn`
  // returned. The second must equal what is now on the phone.
  expect(bodies('authorize')[0]).toMatchObject({
    oldAuthToken: first?.authToken,
    newAuthToken: next?.authToken,
  });
  expect(authSession.sessionId).toBeTruthy();
  expect(GLOBAL_DATA).toMatchObject({ eligible: true, family: false, skipToUpi: 'DECLINED' });
  expect(GLOBAL_DATA.customerNo[0]).toBe('c-100');
});

// `attemptsExceeded` stands for status 423 in `logIn`. A 401 counts as `wrongSecret` only while a
// customer number is stored; without one, the same status opens `MobileNumber`.
test.each([
  ['nisha', '2580', { open: 'AppPinExpired' }],
  ['lakshmi', '2580', { open: 'MobileNumber' }],
  ['farhan', '2580', { failure: 'attemptsExceeded' }],
  ['asha', '1111', { failure: 'wrongSecret' }],
  ['priya', '2580', { open: 'OpenDashboard' }],
])('if %s logs in with the PIN %s, the result is %p', async (name, pin, outcome) => {
  const tryPin = await phoneFor(name);
  expect(await tryPin(pin)).toEqual(outcome);
});

// Status 0 makes the request throw. 503 and 200 have no entry in `failures`, so `logIn` falls back
// to `refused`. `authorize` turns all these statuses into `unavailable`; only its 401 is handled
// differently, by repeating the login.
test.each([
  ['logIn', 500, { failure: 'unavailable' }],
  ['logIn', 503, { failure: 'refused' }],
  ['logIn', 428, { open: 'MobileNumber' }],
  ['logIn', 0, { failure: 'noAnswer' }],
  // This response doesn't contain the next token.
  ['logIn', 200, { failure: 'refused' }],
  ['authorize', 500, { failure: 'unavailable' }],
  // A session only opens with status 201 and a session token.
  ['authorize', 200, { failure: 'unavailable' }],
  ['authorize', 201, { failure: 'unavailable' }],
  ['authorize', 0, { failure: 'unavailable' }],
])('if the request %s returns status %i, the login returns %p', async (key, status, outcome) => {
  const tryPin = await phoneFor('asha');
  mockNextResponse({ key, status });
  expect(await tryPin()).toEqual(outcome);
  expect(authSession.sessionId).toBeNull();
});

test('if a login fails because of a backend error, the customer can log in at the second attempt', async () => {
  const tryPin = await phoneFor('asha');
  mockNextResponse({ key: 'authorize', status: 500 });
  await tryPin();
  // `signIn` hands the new token to the phone before it sends `authorize`. The token of this
  // failed request must therefore be the one with which the second login starts.
  const [failed] = bodies('authorize');

  expect(await tryPin()).toEqual({ open: 'StatusScreen' });
  expect(bodies('logIn')[1].identity).toMatchObject({ authToken: failed.newAuthToken });
  expect(bodies('authorize')[1]).toMatchObject({ oldAuthToken: failed.newAuthToken });
});

test('the customer is logged in even if the phone sends the login request twice', async () => {
  const tryPin = await phoneFor('asha');
  mockNextResponse({ key: 'authorize', isRepeated: true });
  expect(await tryPin()).toEqual({ open: 'StatusScreen' });
  expect(authSession.sessionId).toBeTruthy();
});

test('if the app starts a second login before the first login has finished, both logins succeed', async () => {
  const tryPin = await phoneFor('asha');
  const auth = await new VynAuth().init();
  auth.setSecret('2580');
  // Holds back the first response for 100 ms, so that `tryPin` starts while the other login is
  // still waiting. The promise in `confirmed` is awaited only later for the same reason.
  mockNextResponse({ key: 'logIn', delayMs: 100 });
  const confirmed = auth.startLogin('PIN');
  expect(await tryPin()).toEqual({ open: 'StatusScreen' });
  await confirmed;
  // A third login shows that the two overlapping logins left a token on the phone that the backend
  // still accepts.
  expect(await tryPin()).toEqual({ open: 'StatusScreen' });
});

test('if the backend refuses the phone’s login token twice, the customer must enter their mobile number again', async () => {
  const tryPin = await phoneFor('asha');
  // The first 401 makes `tryToSignIn` repeat both requests, and the second one ends the login.
  // That gives two `logIn` requests; a third would mean that the repeat has no limit.
  mockNextResponse({ key: 'authorize', status: 401, times: 2 });
  expect(await tryPin()).toEqual({ open: 'MobileNumber' });
  expect(requests('logIn')).toHaveLength(2);
});

test('a customer who reinstalls the app on an iPhone can log in with the same PIN as before', async () => {
  const tryPin = await phoneFor('asha');
  // This login is needed: in the next test, the number is removed without an earlier login, and
  // the customer has to enter the mobile number.
  await tryPin();
  await keyValueStore.remove('custNo');
  expect(await tryPin()).toEqual({ open: 'StatusScreen' });
  expect(await keyValueStore.get('custNo')).toBe('c-100');
});

test('if no customer number is stored on the phone, a login with the app PIN opens the mobile number page', async () => {
  const tryPin = await phoneFor('asha');
  await keyValueStore.remove('custNo');
  expect(await tryPin()).toEqual({ open: 'MobileNumber' });
  // One request, because only a refused `authorize` leads to a repeat, not a refused `logIn`.
  expect(requests('logIn')).toHaveLength(1);
});

test('the app sends no login request if the phone has no storage space left for the new login token', async () => {
  const tryPin = await phoneFor('asha');
  // After a successful `logIn`, the backend accepts only the new token. A phone that can't store
  // it must find that out before the request is sent.
  const write = jest.spyOn(secureStore, 'setString').mockRejectedValue(new Error('No space left'));
  expect(await tryPin()).toEqual({ failure: 'phoneFull' });
  expect(requests('logIn')).toHaveLength(0);
  write.mockRestore();
  expect(await tryPin()).toEqual({ open: 'StatusScreen' });
});

test('if the phone couldn’t store the login token, the customer can still log in the next time', async () => {
  const tryPin = await phoneFor('asha');
  const write = jest.spyOn(secureStore, 'setString');
  // The first write resolves without storing anything, so the login goes ahead. The second one
  // fails, and `setAuthToken` only reports this, so the session opens anyway.
  write.mockResolvedValueOnce().mockRejectedValueOnce(new Error('No space left'));
  expect(await tryPin()).toEqual({ open: 'StatusScreen' });
  write.mockRestore();
  expect(await tryPin()).toEqual({ open: 'StatusScreen' });
  const { newAuthToken } = bodies('authorize')[1];
  expect(await SecuredStore.get('TOKEN_OBJECT')).toMatchObject({ authToken: newAuthToken });
});

/** Starts a login and waits until a native call that never finishes has reached its timeout. */
async function waitForTimeout<Outcome>(login: () => Promise<Outcome>): Promise<Outcome> {
  // The fake clock must be in place before the login starts, or the timeouts would run on real
  // time. The login isn't awaited until the clock has moved on by 15 seconds, because nothing else
  // would move it.
  jest.useFakeTimers();
  const outcome = login();
  await jest.advanceTimersByTimeAsync(15_000);
  jest.useRealTimers();
  return outcome;
}

test('if the phone never returns the stored customer number, the login fails and the customer can try again', async () => {
  const tryPin = await phoneFor('asha');
  // Only one read hangs. `logIn` reads the number inside its `try` block, so the timeout ends like
  // a lost connection, and the next login reads normally.
  jest.spyOn(keyValueStore, 'get').mockReturnValueOnce(new Promise(() => {}));
  expect(await waitForTimeout(tryPin)).toEqual({ failure: 'noAnswer' });
  expect(await tryPin()).toEqual({ open: 'StatusScreen' });
});

test('if the phone stops returning the payment link that started the app, the login still opens the payment once', async () => {
  const tryPin = await phoneFor('asha');
  phone.launchUrl = 'upi://pay?pa=ravi@bank';
  const stop = listenForLinks();
  // Gives `listenForLinks` time to deal with the link before the next call of `launchUrl` hangs.
  await new Promise((resolve) => setTimeout(resolve, 20));
  jest.spyOn(links, 'launchUrl').mockReturnValueOnce(new Promise(() => {}));
  expect(await waitForTimeout(tryPin)).toBe('elsewhere');
  expect(await tryPin()).toEqual({ open: 'StatusScreen' });
  stop();
});

test('if the customer leaves the login page before the response arrives, they aren’t logged in', async () => {
  const tryPin = await phoneFor('asha');
  // Both requests succeed here. `authorize` checks `isWaiting` before it calls `openSession`, so
  // no session ID is stored.
  expect(await tryPin('2580', () => false)).toBe('elsewhere');
  expect(authSession.sessionId).toBeNull();
});

test('the payment link that started the app isn’t opened a second time when the customer logs in again', async () => {
  const tryPin = await phoneFor('asha');
  phone.launchUrl = 'upi://pay?pa=shop@bank';
  expect(await tryPin()).toBe('elsewhere');
  // `elsewhere` isn't a failure here: the customer's data is stored, and only the page is left to
  // the payment link.
  expect(GLOBAL_DATA.customerNo[0]).toBe('c-100');
  expect(await tryPin()).toEqual({ open: 'StatusScreen' });
});

test('the logs of a login contain neither the PIN nor a token', async () => {
  const tryPin = await phoneFor('asha');
  mockNextResponse({ key: 'logIn', status: 0 });
  // The two lost responses take the login through both `catch` blocks, where errors are reported.
  // The first login never reaches `authorize`, so index 0 below belongs to the second login.
  await tryPin('7391');
  mockNextResponse({ key: 'authorize', status: 0 });
  await tryPin();
  const reported = JSON.stringify(phone.reports);
  // Shows that something was reported at all. With empty reports, the two checks below would pass
  // without proving anything.
  expect(reported).toContain('validateAppPin');
  expect(reported).not.toContain('7391');
  expect(reported).not.toContain(bodies('authorize')[0].newAuthToken);
});
