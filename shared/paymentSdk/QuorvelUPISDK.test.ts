/*
 * Tests how the wrapper starts the payment SDK, queues requests for it and matches its events to
 * the callers. Most tests call `start`, send requests with `ask`, and then play the SDK's part by
 * raising events with `answer` or `raise`. `sent` shows what reached the SDK and `heard` what the
 * callers got, so comparing the two tells whether a request failed before or after it was handed
 * over. The wrapper is a single shared instance, so each test begins by terminating it.
 */
import { endSession } from '../../core/session/endSession';
import { os } from '../../platform/os';
import { shell } from '../../platform/shell';
import { upiSdk } from '../../platform/upiSdk';
import { mockNextResponse, personNamed, phone, requests, signInAs } from '../../sandbox/testing';
import { initUpiSdk } from '../upi/bridge/initUpiSdk';
import { useUpiLock } from '../upi/useUpiLock';
import { QuorvelUPISDK } from './QuorvelUPISDK';
import type { SdkStart } from './SdkStarts';

/**
 * The constructor returns one shared instance, so this is the same object that `initUpiSdk` and
 * the rest of the app work with.
 */
const sdk = new QuorvelUPISDK();
const raise = (payload: unknown) => phone.send('sdk', { event: 'upi', payload });
/**
 * Without a `requestId`, the event has no id at all, because `JSON.stringify` leaves out undefined
 * values.
 */
const answer = (requestId?: string, more = {}) => raise({ event: 'process_result', requestId, ...more });
/**
 * Uses a real timer, so that pending promise callbacks run first. Tests that spy on `setTimeout`
 * therefore pick their timers by delay.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 5));

/**
 * `sent` contains the ids of the requests that reached the SDK. `heard` contains the results of the requests that `ask`
 * sends.
 */
let sent: string[];
let heard: string[];
/**
 * The returned promise never rejects, because failures are written to `heard`. Tests can therefore
 * call `ask` without awaiting it. `name` tells two requests with the same id apart.
 */
const ask = (requestId: string, name = requestId, options = {}) =>
  sdk
    .processWithListener(
      { requestId, payload: { action: 'pay' } },
      (text) => heard.push(`${name} got ${JSON.parse(text).requestId}`),
      options,
    )
    .catch((error) => heard.push(`${name} failed: ${error.name}`));

beforeEach(async () => {
  await signInAs('asha');
  // Rejects whatever the previous test left in the queue. This must happen before `heard` is
  // replaced, or late failures could end up in the new list.
  sdk.terminate();
  sent = [];
  heard = [];
});
afterEach(() => jest.restoreAllMocks());

/** Starts the SDK. Afterwards the SDK only sends the events that the test sends with `raise`. */
async function start() {
  // The SDK has to start before `process` is replaced. From then on a request stays in progress
  // until the test answers it.
  await initUpiSdk();
  jest.spyOn(upiSdk, 'process').mockImplementation((text) => void sent.push(JSON.parse(text).requestId));
}

test('the payment SDK starts only once, even if two callers start the SDK at the same time', async () => {
  const [first, second] = await Promise.all([sdk.initiate(), sdk.initiate()]);
  expect(JSON.parse(String(first))).toMatchObject({
    event: 'initiate_result',
    payload: { status: 'success' },
  });
  // Both callers get the text of the same event. A caller that comes after the start gets `true`
  // instead, and no second request goes to the backend.
  expect(second).toBe(first);
  expect(await sdk.initiate()).toBe(true);
  expect(requests('initiateUpiSdk')).toHaveLength(1);
});

test.each([
  [
    'in `RESPONSE`, beside the eligibility',
    (request: object) => ({ RESPONSE: request, tpapEligibility: true }),
  ],
  ['in `RESPONSE`', (request: object) => ({ RESPONSE: request })],
  ['in `sdkPayload`', (request: object) => ({ sdkPayload: request })],
  ['as the whole response', (request: object) => request],
])('the payment SDK starts if the backend sends the start request %s', async (_, body) => {
  const initiate = jest.spyOn(upiSdk, 'initiate');
  mockNextResponse({
    key: 'initiateUpiSdk',
    status: 200,
    body: body({ requestId: 'i-1', payload: { action: 'go' } }),
  });
  await initUpiSdk();
  // `logLevel` is added by the app, whichever place the request came from. The eligibility is for
  // the app only and must not reach the SDK.
  expect(JSON.parse(initiate.mock.calls[0][0])).toEqual({
    requestId: 'i-1',
    payload: { action: 'go', logLevel: '1' },
  });
});

test('if the payment SDK can’t start, the requests that are waiting for the SDK fail', async () => {
  mockNextResponse({ key: 'initiateUpiSdk', status: 500 });
  const callers = [sdk.initiate(), sdk.initiate()].map((call) => call.catch((error) => error.service));
  await Promise.resolve();
  // This request is made while the start is still in progress, so it is queued. It settles only
  // when the start has failed.
  await ask('waits');
  expect(await Promise.all(callers)).toEqual(['QuorvelUPI', 'QuorvelUPI']);
  expect(heard).toEqual(['waits failed: LogicFailed']);
  await expect(initUpiSdk()).resolves.toBeUndefined();
});

test('starting the payment SDK fails if the SDK doesn’t respond within 30 seconds', async () => {
  jest.spyOn(upiSdk, 'initiate').mockImplementation(() => {});
  const schedule = jest.spyOn(globalThis, 'setTimeout');
  const caller = sdk.initiate().catch((error) => error.message);
  await settle();
  // Selects the last timer of 30 seconds, because the request to the backend also has a timeout of 30 seconds.
  const [giveUp] = schedule.mock.calls.filter(([, delay]) => delay === 30_000).at(-1) ?? [];
  // Runs the timer's callback by hand, so that the test doesn't have to wait 30 seconds.
  (giveUp as () => void)();
  expect(await caller).toBe('The SDK did not start');
});

test('requests to the payment SDK are sent one at a time, the newest waiting request first', async () => {
  await start();
  for (const id of ['a', 'b', 'c', 'd']) ask(id);
  // `a` goes out at once because nothing is in progress. The other three wait and leave the queue
  // in reverse order: d, c, b.
  for (const id of ['a', 'd', 'c', 'b']) {
    await settle();
    expect(sent.at(-1)).toBe(id);
    // An event that isn't a `process_result` must not end the request in progress.
    await raise({ event: 'log_stream', payload: { action: 'noise' } });
    await answer(id);
  }
  expect(heard).toEqual(['a got a', 'd got d', 'c got c', 'b got b']);
});

test('the listener passed to `startListening` receives every payment SDK event that isn’t the response to a pending request', async () => {
  await start();
  const events: string[] = [];
  sdk.startListening((text) => events.push(JSON.parse(text).requestId ?? JSON.parse(text).event));
  ask('payment');
  await settle();
  await answer('stranger');
  await raise({ event: 'hide_loader' });
  await answer('payment');
  // The second answer finds no pending request with this id, so it goes to the listener. That is
  // why "payment" appears in both lists.
  await answer('payment');
  ask('next');
  await settle();
  // A result without an id is taken as the answer to the request in progress, here `next`.
  await answer();
  expect(heard).toEqual(['payment got payment', 'next got undefined']);
  expect(events).toEqual(['stranger', 'hide_loader', 'payment']);
});

test('if six requests are queued for the payment SDK, the app sends only the last one and cancels the others', async () => {
  await start();
  ask('payment');
  // These two share an id, but each caller must still get its own rejection.
  ask('twice', 'first');
  ask('twice', 'second');
  for (const id of ['b', 'c', 'd', 'e', 'f']) ask(id);
  await settle();
  expect(sent).toEqual(['payment', 'f']);
  expect(heard).toEqual(['first', 'second', 'b', 'c', 'd', 'e'].map((name) => `${name} failed: LogicFailed`));
  // The request in progress survives the clearing of the queue and still gets its result.
  await answer('payment');
  await answer('f');
  expect(heard.slice(-2)).toEqual(['payment got payment', 'f got f']);
});

test('if the payment SDK stops, the requests that wait for it are rejected', async () => {
  await ask('early');
  expect(heard).toEqual(['early failed: LogicFailed']);
  await expect(sdk.process({})).rejects.toThrow('Try calling sdk without initializing the SDK');

  await start();
  ask('a');
  ask('b');
  await settle();
  // `a` is already with the SDK and gets its result. `b` is due next, finds the SDK stopped and is
  // rejected without being sent.
  jest.spyOn(upiSdk, 'isInitialised').mockResolvedValue(false);
  await answer('a');
  await settle();
  expect(heard.slice(1)).toEqual(['a got a', 'b failed: LogicFailed']);
});

test('a new payment starts within 10 seconds, even if the payment SDK is still busy with an earlier request', async () => {
  await start();
  const schedule = jest.spyOn(globalThis, 'setTimeout');
  ask('balance');
  ask('left', 'left', { isPayment: true });
  ask('payment', 'payment', { isPayment: true });
  ask('history');
  // The SDK hasn't received `left` yet, so it can be withdrawn. For `payment` the same call
  // returns false further down, because by then the SDK has it.
  expect(sdk.takeBack({ requestId: 'left' })).toBe(true);
  await settle();
  expect(sent).toEqual(['balance']);
  const patience = schedule.mock.calls.filter(([, delay]) => delay === 10_000);
  // Lets the 10 seconds pass for both payments. `payment` is sent beside the unanswered `balance`,
  // while `left` must stay cancelled. `history` isn't a payment, so it keeps waiting.
  for (const [isOver] of patience) (isOver as () => void)();
  await settle();
  expect(sent).toEqual(['balance', 'payment']);
  expect(sdk.takeBack({ requestId: 'payment' })).toBe(false);
  await answer('payment');
  await answer('balance');
  await settle();
  expect(heard).toEqual(['left failed: LogicFailed', 'payment got payment', 'balance got balance']);
  expect(sent).toEqual(['balance', 'payment', 'history']);
});

test('the payment SDK doesn’t restart while one of its requests is running', async () => {
  await start();
  const initiate = jest.spyOn(upiSdk, 'initiate');
  const startFor = (purpose: SdkStart['purpose']) =>
    sdk.initiate({ purpose, request: async () => ({ requestId: purpose, payload: {} }) });
  const started = () => initiate.mock.calls.map(([text]) => JSON.parse(text).requestId);

  // A start for UPI also covers payments, so nothing restarts here.
  expect(await startFor('PAYMENT')).toBe(true);
  ask('payment');
  const autoPay = startFor('AUTO_PAY');
  await settle();
  // The restart for AutoPay is held back until `payment` has its answer. `waits` is sent only
  // after that restart.
  expect(started()).toEqual([]);
  ask('waits');
  await answer('payment');
  await autoPay;
  await settle();
  expect(started()).toEqual(['AUTO_PAY']);
  expect(sent).toEqual(['payment', 'waits']);
  await answer('waits');

  // After the start for AutoPay, payments and AutoPay are both covered, but UPI needs another
  // start.
  expect(await startFor('PAYMENT')).toBe(true);
  expect(await startFor('AUTO_PAY')).toBe(true);
  await startFor('UPI');
  expect(started()).toEqual(['AUTO_PAY', 'UPI']);
});

test('when the customer presses Back on a page of the payment SDK, the SDK handles the press, not the app', async () => {
  const handlers: (() => boolean)[] = [];
  // Stands in for the platform's list of handlers, in which the latest one runs first.
  jest.spyOn(shell, 'onBackKey').mockImplementation((fn) => {
    handlers.push(fn);
    return () => void handlers.splice(handlers.indexOf(fn), 1);
  });
  await start();
  // Plays an app page that would handle the press. `ask` registers the SDK's handler after it and
  // so takes precedence.
  shell.onBackKey(() => true);
  ask('payment');
  const onSdkPage = jest.spyOn(upiSdk, 'onBackPressed').mockReturnValue(true);
  expect(handlers.at(-1)?.()).toBe(true);
  onSdkPage.mockReturnValue(false);
  expect(handlers.at(-1)?.()).toBe(false);
  sdk.terminate();
  // Only the app page's handler is left, so Back works in the app again.
  expect(handlers).toHaveLength(1);
});

test('when the customer’s session ends, the payment SDK closes and all its pending requests are rejected', async () => {
  await start();
  ask('a');
  ask('b');
  await settle();
  endSession();
  await settle();
  // `LogicFailed` means that the request never reached the SDK. The result of the other request is unknown.
  expect(heard.sort()).toEqual(['a failed: APIFailed', 'b failed: LogicFailed']);
  expect(await sdk.isInitialised()).toBe(false);
});

test('UPI is locked while the payment provider doesn’t allow UPI on this phone', async () => {
  const lock = () => useUpiLock.getState().disableUPIUseState;
  personNamed('asha').mayUseUpi = false;
  await initUpiSdk();
  expect(lock()).toBe('ACCESS_LOCKED');
  personNamed('asha').mayUseUpi = true;
  // The SDK is still running from the first start, and `initiate` doesn't start a running SDK
  // again.
  sdk.terminate();
  await initUpiSdk();
  expect(lock()).toBeUndefined();
});

test('on iPhones, the payment SDK’s pages are shown above the app’s pages', async () => {
  os.name = 'ios';
  const update = jest.spyOn(upiSdk, 'updateBaseViewController');
  await start();
  expect(requests('initiateUpiSdk')[0]).toMatchObject({ path: expect.stringMatching(/\/ios$/) });
  await sdk.process({ requestId: 'a' });
  expect(update).toHaveBeenCalledTimes(1);
});

test('logs of the payment SDK contain no account numbers, UPI IDs or tokens', async () => {
  await start();
  await raise({
    event: 'log_stream',
    payload: { action: 'x', vpaAccounts: [{ vpa: 'asha@qv', account: { maskedAccountNumber: '4321' } }] },
  });
  // No request `a` is pending, but events are logged before they are matched to a request.
  await answer('a', { payload: { status: 'SUCCESS', customerVpa: 'asha@qv', token: 'secret' } });
  const logs = JSON.stringify(phone.reports.filter(({ name }) => name === 'UpiSdk'));
  // Proves that the event was logged at all. Otherwise the next check would also pass with empty
  // logs.
  expect(logs).toContain('SUCCESS');
  expect(logs).not.toMatch(/asha@qv|4321|secret/);
});
