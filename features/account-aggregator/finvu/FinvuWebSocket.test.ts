/*
 * Drives a `FinvuWebSocket` through a fake socket: `say` and the handlers in `line` play the
 * server, `sent` collects what the client sends, and `onFailure` and `close` count how it gives
 * up. Every test starts with an open connection, and those that need a session call `logIn` first.
 * Timers are faked, so timeouts can be run at once.
 */
import { EventLogger } from '../../../core/logging/EventLogger';
import { messageSockets, type SocketEvents } from '../../../platform/messageSocket';
import { FinvuWebSocket } from './FinvuWebSocket';

/**
 * A function, so that each client gets a fresh object and nothing from one login reaches another
 * test.
 */
const session = () => ({
  finvuId: 'asha@aa',
  mobileNumber: '9876500001',
  registeredMobileNumber: '9876500001',
  consentHandle: 'h-1',
});
const ACCOUNT = { accRefNumber: 'acc-1' };

let line: SocketEvents;
let sent: { header: Record<string, unknown>; payload: Record<string, unknown> }[];
let client: FinvuWebSocket;
const onFailure = jest.fn();
const close = jest.fn();

/**
 * `header` can override the message id or add a session id. The fixed `m-1` is enough for requests
 * whose reply is recognised by its name, but consent requests need the id that was really sent.
 */
const say = (name: string, payload: object, header: object = {}) =>
  line.onMessage(
    JSON.stringify({ header: { mid: 'm-1', type: `urn:finvu:in:app:res.${name}.01`, ...header }, payload }),
  );
/** Returns the status of a reply, or "waits" if the promise is still pending. */
async function soFar(promise: Promise<{ status: string }>): Promise<string> {
  // `setImmediate` fires after the waiting promise callbacks have run, so a reply that has already
  // arrived wins the race.
  const waiting = new Promise<{ status: string }>((resolve) =>
    setImmediate(() => resolve({ status: 'waits' })),
  );
  return (await Promise.race([promise, waiting])).status;
}

beforeEach(async () => {
  // `setImmediate` has to stay real, otherwise `soFar` would never return for a pending promise.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  onFailure.mockClear();
  close.mockClear();
  sent = [];
  // Assigned before each test, which also replaces the throwing version that one test installs.
  // After a reconnect, `line` belongs to the new socket.
  messageSockets.open = (_, events) => {
    line = events;
    return { send: (text) => sent.push(JSON.parse(text)), close };
  };
  client = new FinvuWebSocket(session(), onFailure);
  // `connect` has to come first because it sets `line`, and its promise can be awaited only after
  // `onOpen`.
  const isOpen = client.connect('ws://aggregator.test');
  line.onOpen();
  await isOpen;
});
afterEach(() => jest.useRealTimers());

async function logIn() {
  const asked = client.ask('loginOtp');
  say('loginOtp', { status: 'SEND', otpReference: 'ref-1' });
  await asked;
  const verified = client.ask('loginOtpVerify', { otp: '123456' });
  // The session id arrives in the header of this reply, so the two login messages are sent without
  // one.
  say('loginOtpVerify', { status: 'SUCCESS', userId: 'asha@aa' }, { sid: 'sid-7' });
  await verified;
}

test('after the login to the account aggregator, each message from the app to the aggregator contains the session id', async () => {
  await logIn();
  client.ask('userLinkedAccount');
  expect(sent.map(({ payload }) => payload)).toEqual([
    { userId: 'asha@aa' },
    { otpReference: 'ref-1', otp: '123456' },
    { userId: 'asha@aa' },
  ]);
  expect(sent.map(({ header }) => [header.type, header.sid])).toEqual([
    ['urn:finvu:in:app:req.loginOtp.01', undefined],
    ['urn:finvu:in:app:req.loginOtpVerify.01', undefined],
    ['urn:finvu:in:app:req.userLinkedAccount.01', 'sid-7'],
  ]);
  expect(new Set(sent.map(({ header }) => header.mid)).size).toBe(3);
});

test('the app ignores messages from the account aggregator that aren’t the response to the current request', async () => {
  const found = client.ask('discover', { fipId: 'fip-1', mobileNumber: '9876500001' });
  // The first three aren't usable messages: no JSON, no text, and JSON without a header.
  // `toString` is a name that plain objects inherit, so a careless lookup by name would find
  // something. `linking` is a known reply, but to a request that isn't pending.
  line.onMessage('<html>');
  line.onMessage(undefined);
  line.onMessage('null');
  say('somethingNew', {});
  say('toString', {});
  say('linking', { status: 'SUCCESS', RefNumber: 'rn-1' });
  expect(await soFar(found)).toBe('waits');
  say('discover', { status: 'SUCCESS', DiscoveredAccounts: [ACCOUNT] });
  // A second reply to the same request must not change the first result.
  say('discover', { status: 'FAILED', DiscoveredAccounts: [] });
  expect(await found).toEqual({ status: 'SUCCESS', discoveredAccounts: [ACCOUNT] });
  // Would fire a timeout left over from the answered request.
  jest.runAllTimers();
  expect(onFailure).not.toHaveBeenCalled();
});

test('if the account aggregator responds to two consent requests in reverse order, the app assigns each response to the right request', async () => {
  const asked = ['h-1', 'h-2'].map((consentHandle) =>
    client.ask('accountConsentRequest', { consentHandle, linkedAccount: ACCOUNT }),
  );
  // The ids are taken from the sent messages, since they alone tell the two requests apart.
  const [first, second] = sent.map(({ header }) => ({ mid: header.mid }));
  say('accountConsentRequest', { status: 'SUCCESS', fipConsentInfos: [{ consentId: 'c-2' }] }, second);
  expect(await Promise.all(asked.map(soFar))).toEqual(['waits', 'SUCCESS']);
  say('accountConsentRequest', { status: 'SUCCESS' }, { mid: 'another' });
  expect(await soFar(asked[0])).toBe('waits');
  // The aggregator's `FAILURE` reaches callers as `FAILED`, the value that `discover` compares
  // with.
  say('accountConsentRequest', { status: 'FAILURE' }, first);
  expect(await soFar(asked[0])).toBe('FAILED');
});

test.each<[string, () => void]>([
  ['stays silent for a minute', () => jest.advanceTimersByTime(60_000)],
  ['is lost', () => line.onLost()],
])(
  'sharing bank accounts fails with a single error if the connection to the account aggregator %s',
  async (_, happen) => {
    const asked = client.ask('loginOtp');
    happen();
    // Comes on top of the first failure, and so does the late reply. Neither may report another
    // error, and the promise stays pending, so callers learn of the failure through `onFailure`
    // alone.
    line.onLost();
    say('loginOtp', { status: 'SEND', otpReference: 'ref-1' });
    expect(onFailure).toHaveBeenCalledTimes(1);
    expect(close).toHaveBeenCalledTimes(1);
    expect(await soFar(asked)).toBe('waits');
  },
);

test('after a lost connection, the app’s next request to the account aggregator reconnects without a new login', async () => {
  await logIn();
  // No request is pending here, so the loss isn't a failure yet.
  line.onLost();
  const asked = ['h-1', 'h-2'].map((consentHandle) =>
    client.ask('accountConsentRequest', { consentHandle, linkedAccount: ACCOUNT }),
  );
  // Just the two login messages: both consent requests wait for the new connection.
  expect(sent).toHaveLength(2);
  line.onOpen();
  expect(await soFar(asked[0])).toBe('waits');
  // Customers without linked accounts can continue too.
  say('userLinkedAccount', { status: 'RECORD-NOT-FOUND', LinkedAccounts: [] });
  // The wait also gives the client time to send the two consent requests that it had held back.
  // The check with `userLinkedAccount` has to go first, to find out whether the old session still
  // exists.
  expect(await soFar(asked[0])).toBe('waits');
  expect(sent.slice(2).map(({ header }) => [header.type, header.sid])).toEqual([
    ['urn:finvu:in:app:req.userLinkedAccount.01', 'sid-7'],
    ['urn:finvu:in:app:req.accountConsentRequest.01', 'sid-7'],
    ['urn:finvu:in:app:req.accountConsentRequest.01', 'sid-7'],
  ]);
  expect(onFailure).not.toHaveBeenCalled();
  // This time requests are pending, so the loss does count as a failure.
  line.onLost();
  expect(onFailure).toHaveBeenCalledTimes(1);
});

test('if the account aggregator has ended the session while the customer was reading an OTP, sharing bank accounts fails', async () => {
  await logIn();
  line.onLost();
  client.ask('confirm-token', { otp: '654321' });
  line.onOpen();
  await new Promise(setImmediate);
  // The check after the reconnect fails, so the waiting `confirm-token` message, and the OTP with
  // it, must not be sent.
  say('userLinkedAccount', { status: 'FAILURE' });
  await new Promise(setImmediate);
  expect(onFailure).toHaveBeenCalledTimes(1);
  expect(JSON.stringify(sent)).not.toContain('654321');
});

test('sharing bank accounts fails if a message to the account aggregator can’t be sent', () => {
  messageSockets.open = () => {
    throw new SyntaxError('No address');
  };
  new FinvuWebSocket(session(), onFailure).connect('nowhere');
  expect(onFailure).toHaveBeenCalledTimes(1);
  // This client was never connected, so `ask` has to open the socket itself and reports the error
  // in the same way.
  new FinvuWebSocket(session(), onFailure).ask('loginOtp');
  expect(onFailure).toHaveBeenCalledTimes(2);
});

test('before the app disconnects from the account aggregator’s server, it logs the customer out there', async () => {
  await logIn();
  // Left unanswered on purpose: neither the lost connection nor its timeout may report a failure
  // after `close`.
  client.ask('userLinkedAccount');
  client.close();
  expect(sent.at(-1)).toMatchObject({
    header: { type: 'urn:finvu:in:app:req.logout.01', sid: 'sid-7' },
    payload: { userId: 'asha@aa' },
  });
  line.onLost();
  jest.runAllTimers();
  client.ask('userLinkedAccount');
  // Two login messages, `userLinkedAccount` and `logout`. The request made after `close` isn't
  // sent.
  expect(sent).toHaveLength(4);
  expect(onFailure).not.toHaveBeenCalled();
});

test('the log of the account aggregator’s messages contains no OTP and no session id', async () => {
  const log = jest.spyOn(EventLogger, 'consoleLogger');
  await logIn();
  line.onLost();
  // Without this check, the next one would also pass if nothing were logged.
  expect(log).toHaveBeenCalled();
  // Covers the OTP, the session id, the OTP reference and the start of the phone number.
  expect(JSON.stringify(log.mock.calls)).not.toMatch(/123456|sid-7|ref-1|98765/);
});
