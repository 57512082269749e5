/*
 * Tests the queue, the initiation and the closing of the SDK wrapper. `ask` sends requests and
 * records their outcome in `heard`, `raise` and `answer` play the SDK's events, and after `start`
 * the ids that reach the SDK collect in `sent`. The wrapper is a single shared instance, so each
 * test first closes what the one before it left.
 */
import { endSession } from '../../../core/session/endSession';
import { os } from '../../../platform/os';
import { upiSdk } from '../../../platform/upiSdk';
import { answerNext, personNamed, phone, requests, signInAs } from '../../../sandbox/testing';
import { useUpiLock } from '../useUpiLock';
import { initUpiSdk } from './initUpiSdk';
import { QuorvelUPISDK } from './QuorvelUPISDK';

const sdk = new QuorvelUPISDK();
const raise = (payload: unknown) => phone.send('sdk', { event: 'upi', payload });
/**
 * Without a `requestId` the answer names no request, and the wrapper gives it to the latest one in
 * flight.
 */
const answer = (requestId?: string, more = {}) => raise({ event: 'process_result', requestId, ...more });
/**
 * Sending first awaits a check that the SDK runs, so a request reaches `sent` a little after
 * `ask`. This short real delay lets such promise chains finish.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 5));

/** What reached the SDK, and what came of each request that is sent with `ask`. */
let sent: string[];
let heard: string[];
/**
 * Failures end up in `heard` too, so the returned promise doesn't reject and tests may leave it
 * unawaited. `name` tells two requests with the same id apart.
 */
const ask = (requestId: string, name = requestId) =>
  sdk
    .processWithListener({ requestId, payload: { action: 'pay' } }, (text) =>
      heard.push(`${name} got ${JSON.parse(text).requestId}`),
    )
    .catch((error) => heard.push(`${name} failed: ${error.service}`));

beforeEach(async () => {
  await signInAs('asha');
  sdk.terminate();
  sent = [];
  heard = [];
});
afterEach(() => jest.restoreAllMocks());

/** From here on the SDK answers only what the test raises. */
async function start() {
  await initUpiSdk();
  jest.spyOn(upiSdk, 'process').mockImplementation((text) => void sent.push(JSON.parse(text).requestId));
}

// The first caller sets `isInitiating` before it waits for the server, so the second joins the
// same `initQue`, and one event resolves both with the same text.
test('two callers share one initiation, and an SDK that runs is not asked for again', async () => {
  const [first, second] = await Promise.all([sdk.initiate(), sdk.initiate()]);
  expect(JSON.parse(String(first))).toMatchObject({
    event: 'initiate_result',
    payload: { status: 'success' },
  });
  expect(second).toBe(first);
  expect(await sdk.initiate()).toBe(true);
  expect(requests('initiateUpiSdk')).toHaveLength(1);
});

test.each([
  ['beside the eligibility', (request: object) => ({ RESPONSE: request, tpapEligibility: true })],
  ['alone', (request: object) => ({ RESPONSE: request })],
  ['as the SDK’s payload', (request: object) => ({ sdkPayload: request })],
  ['bare', (request: object) => request],
])('the initiation request is found %s', async (_, body) => {
  // A spy without a replacement still calls through, so the initiation completes while its
  // argument is recorded.
  const initiate = jest.spyOn(upiSdk, 'initiate');
  answerNext({
    key: 'initiateUpiSdk',
    status: 200,
    body: body({ requestId: 'i-1', payload: { action: 'go' } }),
  });
  await initUpiSdk();
  expect(JSON.parse(initiate.mock.calls[0][0])).toEqual({
    requestId: 'i-1',
    payload: { action: 'go', logLevel: '1' },
  });
});

// `failInitiation` rejects the callers of `initiate` and the queued requests with the same error.
// It also clears `isInitiating`, without which the last call would join an initiation that has
// already ended.
test('everybody who waits for an initiation that fails is told, and the next one begins anew', async () => {
  answerNext({ key: 'initiateUpiSdk', status: 500 });
  const callers = [sdk.initiate(), sdk.initiate()].map((call) => call.catch((error) => error.service));
  await Promise.resolve();
  await ask('waits');
  expect(await Promise.all(callers)).toEqual(['QuorvelUPI', 'QuorvelUPI']);
  expect(heard).toEqual(['waits failed: QuorvelUPI']);
  await expect(initUpiSdk()).resolves.toBeUndefined();
});

test('an initiation without a result has failed after half a minute', async () => {
  jest.spyOn(upiSdk, 'initiate').mockImplementation(() => {});
  const schedule = jest.spyOn(globalThis, 'setTimeout');
  const caller = sdk.initiate().catch((error) => error.message);
  // The timer is set only after the initiation request has been answered, so the test must wait
  // before it looks for it.
  await settle();
  // The request before it had as long.
  const [giveUp] = schedule.mock.calls.filter(([, delay]) => delay === 30_000).at(-1) ?? [];
  // Calling the callback by hand spares the test the real 30 seconds.
  (giveUp as () => void)();
  expect(await caller).toBe('The SDK did not start');
});

// `a` goes out at once because nothing is in flight, while `b`, `c` and `d` wait. Each answer then
// releases the last entry of the queue: `d`, `c`, `b`. The log event in between answers nothing
// and releases nothing.
test('requests go one by one, the newest next', async () => {
  await start();
  for (const id of ['a', 'b', 'c', 'd']) ask(id);
  for (const id of ['a', 'd', 'c', 'b']) {
    await settle();
    expect(sent.at(-1)).toBe(id);
    await raise({ event: 'log_stream', payload: { action: 'noise' } });
    await answer(id);
  }
  expect(heard).toEqual(['a got a', 'd got d', 'c got c', 'b got b']);
});

test('a result goes to the request that it answers, everything else to whoever listens', async () => {
  await start();
  const events: string[] = [];
  sdk.startListening((text) => events.push(JSON.parse(text).requestId ?? JSON.parse(text).event));
  ask('payment');
  await settle();
  await answer('stranger');
  await raise({ event: 'hide_loader' });
  await answer('payment');
  // The first answer took the request out of flight, so this repeat matches nothing and goes to
  // the subscriber.
  await answer('payment');
  ask('next');
  await settle();
  await answer();
  expect(heard).toEqual(['payment got payment', 'next got undefined']);
  expect(events).toEqual(['stranger', 'hide_loader', 'payment']);
});

// `payment` is in flight. The second `twice` replaces the first, which is rejected, and with `b`
// to `e` five requests wait. `f` finds the queue full, so those five are rejected and `f` is sent
// without waiting for `payment`.
test('a sixth waiting request drops the others, who are told; the one in flight is still answered', async () => {
  await start();
  ask('payment');
  ask('twice', 'first');
  ask('twice', 'second');
  for (const id of ['b', 'c', 'd', 'e', 'f']) ask(id);
  await settle();
  expect(sent).toEqual(['payment', 'f']);
  expect(heard).toEqual(['first', 'second', 'b', 'c', 'd', 'e'].map((name) => `${name} failed: QuorvelUPI`));
  // Two requests are in flight now, so the id decides which of them is answered.
  await answer('payment');
  await answer('f');
  expect(heard.slice(-2)).toEqual(['payment got payment', 'f got f']);
});

test('without a started SDK a request is refused, also one that has waited', async () => {
  await ask('early');
  expect(heard).toEqual(['early failed: QuorvelUPI']);
  await expect(sdk.process({})).rejects.toThrow('Try calling sdk without initializing the SDK');

  await start();
  ask('a');
  ask('b');
  await settle();
  // `a` has passed the check by now, so the changed answer affects `b` alone, which is checked
  // when its turn comes.
  jest.spyOn(upiSdk, 'isInitialised').mockResolvedValue(false);
  await answer('a');
  await settle();
  expect(heard.slice(1)).toEqual(['a got a', 'b failed: QuorvelUPI']);
});

test('the end of the session closes the SDK and tells whoever waits', async () => {
  await start();
  ask('a');
  ask('b');
  await settle();
  endSession();
  await settle();
  // `terminate` rejects the waiting requests before those in flight, so `b` is told before `a`.
  // Sorting keeps the assertion independent of that order.
  expect(heard.sort()).toEqual(['a failed: QuorvelUPI', 'b failed: QuorvelUPI']);
  expect(await sdk.isInitialised()).toBe(false);
});

test('a phone that the provider doesn’t trust is locked until the next start lets it in', async () => {
  const lock = () => useUpiLock.getState().disableUPIUseState;
  personNamed('asha').mayUseUpi = false;
  await initUpiSdk();
  expect(lock()).toBe('ACCESS_LOCKED');
  personNamed('asha').mayUseUpi = true;
  // While the SDK runs, `initiate` answers `true` without asking the server, so it has to be
  // closed before the new permission can count.
  sdk.terminate();
  await initUpiSdk();
  expect(lock()).toBeUndefined();
});

test('iPhones name their advertising id, and draw the SDK’s pages over the app’s', async () => {
  os.name = 'ios';
  const update = jest.spyOn(upiSdk, 'updateBaseViewController');
  await start();
  expect(requests('initiateUpiSdk')[0]).toMatchObject({ path: expect.stringMatching(/\/ios$/) });
  // On iOS `process` calls `updateBaseViewController` before it sends, so one request makes one
  // call.
  await sdk.process({ requestId: 'a' });
  expect(update).toHaveBeenCalledTimes(1);
});

test('what is logged of the SDK names no account and no token', async () => {
  await start();
  await raise({
    event: 'log_stream',
    payload: { action: 'x', vpaAccounts: [{ vpa: 'asha@qv', account: { maskedAccountNumber: '4321' } }] },
  });
  // No request is in flight, yet the event is logged, because `receive` logs before it looks for a
  // receiver.
  await answer('a', { payload: { status: 'SUCCESS', customerVpa: 'asha@qv', token: 'secret' } });
  const logs = JSON.stringify(phone.reports.filter(({ name }) => name === 'UpiSdk'));
  // Finding the status shows that something was logged at all; on an empty log the next check
  // would pass by itself.
  expect(logs).toContain('SUCCESS');
  expect(logs).not.toMatch(/asha@qv|4321|secret/);
});
