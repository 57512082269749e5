/*
 * Runs the consent journey against the sandbox backend and checks both what the store
 * `useConsentFlow` holds and which messages were sent. The helper `start` opens a connection, and
 * `beforeConsent` takes it through login to the consent details. From there the tests give
 * consents, fail, restart, abandon the attempt or log out. A `logout` message in the request log
 * is the sign that a connection was closed, so several tests count these messages. Mocked answers
 * are queued before the step that uses them.
 */
import { endSession } from '../../../core/session/endSession';
import { mockNextResponse, requests, signInAs } from '../../../sandbox/testing';
import { trackStatus } from '../../../shared/account-aggregator/trackStatus';
import { giveConsents } from '../consent/giveConsents';
import type { FinvuWebSocket } from '../finvu/FinvuWebSocket';
import { useConsentFlow } from './useConsentFlow';

/**
 * Returns the payloads of the logged requests with this message name, so that a test can check
 * their number, order and content.
 */
const said = (name: string) =>
  requests(`aggregator.${name}`).map(({ body }) => (body as { payload: Record<string, unknown> }).payload);

/**
 * Requires that the attempt succeeds. The store sets `client` before `start` returns true, so the
 * check for a missing client mainly narrows the type.
 */
async function start(): Promise<FinvuWebSocket> {
  expect(await useConsentFlow.getState().start()).toBe(true);
  const { client } = useConsentFlow.getState();
  if (!client) throw new Error('There is no line');
  return client;
}

/** Runs a consent journey up to the page where the customer can accept the consent. */
async function beforeConsent() {
  const client = await start();
  await client.ask('loginOtp');
  await client.ask('loginOtpVerify', { otp: '123456' });
  const { linkedAccounts = [] } = await client.ask('userLinkedAccount');
  await client.ask('consentRequestDetails');
  return { client, linkedAccounts };
}

beforeEach(() => signInAs('asha'));
// Closes the connection that a test leaves open and resets the store, so that no attempt carries
// over into the next test.
afterEach(() => useConsentFlow.getState().end());

test('if the customer shares several bank accounts, each account gets a separate consent', async () => {
  const { client, linkedAccounts } = await beforeConsent();
  expect(await giveConsents(client, linkedAccounts)).toBe(true);
  const asked = said('accountConsentRequest');
  expect(asked.map(({ account }) => account)).toEqual(linkedAccounts);
  expect(asked.map(({ FIU }) => FIU)).toEqual([{ id: 'quorvel-fiu' }, { id: 'quorvel-fiu' }]);
  const handles = asked.map(({ consentHandle }) => consentHandle);
  // The accounts don't share a handle: the first account gets `asha-1`, the second `asha-2`.
  expect(handles).toEqual(['asha-1', 'asha-2']);
  expect(requests('fipDataFetch').map(({ body }) => body)).toEqual(
    handles.map((consentHandlerId) => ({ consentHandlerId })),
  );
});

test('sharing the data of several bank accounts succeeds if at least one of the accounts can be shared', async () => {
  const refused = { key: 'aggregator.accountConsentRequest', status: 200, body: { status: 'FAILURE' } };
  mockNextResponse(refused);
  mockNextResponse({ key: 'fipDataFetch', status: 500 });
  const { client, linkedAccounts } = await beforeConsent();
  expect(await giveConsents(client, linkedAccounts)).toBe(true);
  // One refusal among the accounts still gave true above. Two refusals leave no account that can
  // be shared, so the result is false.
  mockNextResponse({ ...refused, times: 2 });
  const again = await beforeConsent();
  expect(await giveConsents(again.client, again.linkedAccounts)).toBe(false);
  mockNextResponse({ key: 'fipDataFetch', status: 500, times: 2 });
  const untaken = await beforeConsent();
  expect(await giveConsents(untaken.client, untaken.linkedAccounts)).toBe(false);
});

test('if the customer starts to share their bank data again, the app cancels the unfinished first attempt', async () => {
  const { client: left } = await beforeConsent();
  const client = await start();
  // The second `start` calls `end` first, which closes the connection of the first attempt and so
  // sends one `logout`.
  expect(said('logout')).toHaveLength(1);
  expect(client.session).toMatchObject({ consentHandle: 'asha-2' });
  // The first connection is closed and sends nothing, so the count stays at the one request that
  // `beforeConsent` made.
  left.ask('userLinkedAccount');
  expect(said('userLinkedAccount')).toHaveLength(1);

  mockNextResponse({ key: 'aggregator.loginOtp', isLost: true });
  client.ask('loginOtp');
  // Lets the pending promise callbacks run, so that the lost response has reached `fail` before
  // the check.
  await new Promise(setImmediate);
  expect(useConsentFlow.getState().hasFailed).toBe(true);
  await start();
  expect(useConsentFlow.getState().hasFailed).toBe(false);
});

test.each<[string, object]>([
  ['no response', { status: 0 }],
  ['a refusal', { status: 500 }],
  ['no URL', { status: 200, body: { finvuId: 'asha@aa', mobileNumber: '9876500001' } }],
])('sharing bank accounts fails if the backend returns %s', async (_, answer) => {
  mockNextResponse({ key: 'createAccountAggregatorConsent', ...answer });
  expect(await useConsentFlow.getState().start()).toBe(false);
  expect(useConsentFlow.getState().hasFailed).toBe(true);
});

test.each([
  ['ends', false, 1],
  ['continues with the accepted accounts', true, 0],
])(
  'if a deep link interrupts sharing bank accounts, only accounts that the customer has already accepted are shared: the sharing %s',
  async (_, isAccepted, goodbyes) => {
    const { client, linkedAccounts } = await beforeConsent();
    await trackStatus.ensureData();
    const { begun, abandon } = useConsentFlow.getState();
    // `abandon` looks at `accepted` to choose: if it is undefined, the connection closes and one
    // `logout` is sent; if it holds accounts, the connection stays open and none is sent.
    useConsentFlow.setState({ accepted: isAccepted ? linkedAccounts : undefined });
    abandon(begun);
    expect(said('logout')).toHaveLength(goodbyes);
    expect(useConsentFlow.getState()).toMatchObject({
      client: undefined,
      hasFailed: false,
      accepted: undefined,
    });
    if (!isAccepted) return;
    expect(await giveConsents(client, linkedAccounts)).toBe(true);
    expect(await trackStatus.ensureData()).toBe('PENDING');
    // `abandon` has removed this client from the store, so `end` in `afterEach` can't close it any
    // more.
    client.close();
  },
);

test('if the customer logs out before agreeing to share bank account data, the sharing process ends', async () => {
  await beforeConsent();
  // The session end closes the connection before it resets the store. In the other order `client`
  // would already be undefined and no `logout` would be sent.
  endSession();
  expect(said('logout')).toHaveLength(1);
  expect(useConsentFlow.getState()).toMatchObject({ client: undefined, hasFailed: false });
});
