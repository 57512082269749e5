/*
 * Checks which headers `APIService` sends, how it turns a response into a result or an error, and
 * what happens when the session, the connection or the timeout cuts a request short. A test first
 * queues a response with `mockNextResponse` or replaces `fetch`, then sends the request and looks
 * at the result, the recorded requests or the login dialog's state. Several tests run
 * `apiFetchInstance` beside `APIService`, because both are expected to treat a 401 or an
 * unreadable body alike.
 */
import { mockNextResponse, phone, requests, signInAs } from '../../sandbox/testing';
import { sleep } from '../helpers/sleep';
import { authSession } from '../session/authSession';
import { GLOBAL_DATA } from '../session/GLOBAL_DATA';
import { useSessionExpiry } from '../session/sessionExpiry';
import { API_URLS } from './API_URLS';
import { APIService } from './APIService';
import { apiFetchInstance } from './apiFetchInstance';

const KEY = 'getCreditLimitUpdateHistory';
const url = API_URLS[KEY];
/**
 * Turns a rejection into a value that can be compared. A request that succeeds gives undefined, so
 * a later `toMatchObject` fails instead of passing unnoticed.
 */
const failure = (request: Promise<unknown>) =>
  request.then(
    () => undefined,
    (error) => error,
  );

beforeEach(() => signInAs('asha'));

describe('request headers of `APIService`', () => {
  beforeEach(() => mockNextResponse({ key: KEY, status: 200, body: {} }));
  // A function, because the request is recorded only after the test has sent it.
  const sent = () => requests(KEY)[0].headers;

  test('request headers contain the session, the card product and the headers of the caller', async () => {
    // `headers` reads `GLOBAL_DATA` while the request is being sent, so these fields must be set
    // before `sendRequest`.
    Object.assign(GLOBAL_DATA, { product: 'QV', tenantId: 4, relationshipLevel: 1 });
    await new APIService(url, {
      customHeaders: { 'network-mode': 'VISA', 'source-tenant-id': null },
    }).sendRequest();
    // Numbers arrive as text: `headersOf` turns tenant 4 into '4'. The custom header with null is
    // left out.
    expect(sent()).toMatchObject({
      'product-code': 'QV',
      'tenant-id': '4',
      'relationship-level': '1',
      'network-mode': 'VISA',
      platform: 'android',
    });
    expect(sent()['authorization-info']).toBeTruthy();
    expect(sent()).not.toHaveProperty('source-tenant-id');
  });

  test('`APIService` sends no header with the product code if the product code is unknown', async () => {
    // Level 0 counts as unset, just like null, because `isSet` rejects both. Custom headers are
    // filtered only for null and undefined, so a 0 there would be sent.
    Object.assign(GLOBAL_DATA, { product: null, tenantId: null, relationshipLevel: 0 });
    await new APIService(url).sendRequest();
    for (const name of ['product-code', 'tenant-id', 'relationship-level'])
      expect(sent()).not.toHaveProperty(name);
  });

  test('request headers contain no customer data if the request has the option `isOpen`', async () => {
    // With `isOpen`, `headers` returns before it adds the session, the product or the custom
    // headers, so even 'network-mode' is missing.
    await new APIService(url, { isOpen: true, customHeaders: { 'network-mode': 'VISA' } }).sendRequest();
    for (const name of ['authorization-info', 'product-code', 'tenant-id', 'network-mode'])
      expect(sent()).not.toHaveProperty(name);
  });
});

describe('how `APIService` handles responses', () => {
  test('the data of a response is passed to the `validator` of the request, then to the `formatter`', async () => {
    mockNextResponse({ key: KEY, status: 200, body: { limits: [10, 20] } });
    // The validator reduces the body to [10, 20], and the formatter receives that array and adds
    // it up to 30.
    const total = await new APIService(url, {
      validator: (data) => (data as { limits: number[] }).limits,
      formatter: (limits) => limits.reduce((sum, limit) => sum + limit, 0),
    }).sendRequest();
    expect(total).toBe(30);
  });

  test('a request fails if the response is a web page instead of JSON', async () => {
    // Without a `body`, the request is expected to resolve with an empty object and not to fail.
    mockNextResponse({ key: KEY, status: 200 });
    expect(await new APIService(url).sendRequest()).toEqual({});
    // The requests are wrapped in functions so that each starts only after `fetch` has been
    // replaced for it; the replacement answers a single call.
    for (const ask of [() => new APIService(url).sendRequest(), () => apiFetchInstance(url, 'GET')]) {
      jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response('<html>Busy</html>'));
      expect(await failure(ask())).toMatchObject({ name: 'Catch' });
    }
  });

  test('a response with status 401 doesn’t end the session if the request lists 401 as a success in `successResp`', async () => {
    mockNextResponse({ key: KEY, status: 401, body: { reason: 'wrong PIN' } });
    const validator = (data: unknown, { status }: { status: number }) => [status, data];
    // Listing 401 in `successResp` also makes `hasOwn401` true by default, so the response goes to
    // the validator, which sees the status in its second argument.
    const request = new APIService(url, { successResp: [200, 401], validator });
    expect(await request.sendRequest()).toEqual([401, { reason: 'wrong PIN' }]);
  });

  test('if a request sets `hasOwn401`, a response with status 401 doesn’t open the login dialog', async () => {
    mockNextResponse({ key: KEY, status: 401, body: {} });
    const handleErrorResp = (_: unknown, { status }: { status: number }) => `handled ${status}`;
    // Here `successResp` is still [200], so the 401 is an error and `handleErrorResp` supplies the
    // result. Without `hasOwn401` it would never be called.
    const request = new APIService(url, { handleErrorResp, hasOwn401: true });
    expect(await request.sendRequest()).toBe('handled 401');
    expect(useSessionExpiry.getState().isExpired).toBe(false);
  });

  test('a response with status 401 opens the login dialog, and the request rejects with `SessionExpired`', async () => {
    mockNextResponse({ key: KEY, status: 401, body: {}, times: 2 });
    // This `handleErrorResp` must not run: `validateRequest` throws for the 401 before it reads
    // the body or looks for a handler.
    const request = new APIService(url, { service: 'Bill', handleErrorResp: () => 'handled' });
    expect(await failure(request.sendRequest())).toMatchObject({ name: 'SessionExpired', service: 'Bill' });
    expect(useSessionExpiry.getState().isExpired).toBe(true);
    // Closes the dialog again, so that the last check proves that `apiFetchInstance` opens it by
    // itself.
    useSessionExpiry.setState({ isExpired: false });
    expect(await failure(apiFetchInstance(url, 'GET'))).toMatchObject({ name: 'SessionExpired' });
    expect(useSessionExpiry.getState().isExpired).toBe(true);
  });

  test('a request rejects if the response has an error status such as 422, and the error contains the response', async () => {
    mockNextResponse({ key: KEY, status: 422, body: {} });
    const error = await failure(new APIService(url).sendRequest());
    expect(error).toMatchObject({ name: 'ValidatorFailed', data: { status: 422 } });
    expect(error.message).toContain('Invalid Resp 422');
  });
});

test('if the session ends before the response to a request arrives, the request’s promise stays pending', async () => {
  const settled = jest.fn();
  // The delay keeps both responses on their way while the customer changes.
  mockNextResponse({ key: KEY, status: 401, delayMs: 30, times: 2 });
  new APIService(url).sendRequest().then(settled, settled);
  apiFetchInstance(url, 'GET').then(settled, settled);
  await signInAs('tara');
  // Waits well beyond the 30 ms delay, so a promise that was going to settle would have done so by
  // now.
  await sleep(100);
  // Shows that both requests really went out; otherwise the unsettled promises would prove
  // nothing.
  expect(requests(KEY)).toHaveLength(2);
  expect(settled).not.toHaveBeenCalled();
});

test('if the customer has logged in again, a 401 response to an older request doesn’t open the login dialog', async () => {
  const ask = () => [failure(new APIService(url).sendRequest()), failure(apiFetchInstance(url, 'GET'))];
  mockNextResponse({ key: KEY, status: 401, delayMs: 30, times: 4 });
  const { sessionId } = authSession;
  // `createRequest` stores the current session id in `sentIn` before anything is awaited, so
  // assigning the id between the calls decides which session each pair belongs to.
  authSession.sessionId = null;
  const early = ask();
  authSession.sessionId = sessionId;
  const expired = ask();
  // Meanwhile the customer has logged in again, for example during a purchase.
  authSession.sessionId = 'the next one';
  // The first two errors belong to the requests sent without a session, the last two to those sent
  // in the replaced session. Neither pair may open the dialog for the new session.
  expect(await Promise.all([...early, ...expired])).toMatchObject(
    ['SessionExpired', 'SessionExpired', 'APIFailed', 'APIFailed'].map((name) => ({ name })),
  );
  expect(useSessionExpiry.getState().isExpired).toBe(false);
});

test('a request without a network connection rejects with a `QuorvelError`', async () => {
  mockNextResponse({ key: KEY, status: 0 });
  expect(await failure(new APIService(url).sendRequest())).toMatchObject({ name: 'Catch' });
});

test('a request rejects if the connection breaks while the response arrives', async () => {
  // The status arrives normally and only the body breaks, so the error comes from reading the
  // response, not from `fetch`.
  const half = new ReadableStream({ start: (body) => body.error(new TypeError('Connection lost')) });
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(half, { status: 200 }));
  expect(await failure(new APIService(url).sendRequest())).toMatchObject({ name: 'Catch' });
});

test('a request times out if its response stops in the middle', async () => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (_, init) => {
    // The stream delivers nothing and never closes. Only the abort signal ends it, so this test
    // would hang if the timeout stopped counting once the headers had arrived.
    const stalled = new ReadableStream({
      start: (body) => init?.signal?.addEventListener('abort', () => body.error(new Error('Aborted'))),
    });
    return new Response(stalled, { status: 200 });
  });
  expect(await failure(new APIService(url, { timeout: 20 }).sendRequest())).toMatchObject({ name: 'Catch' });
});

test('a request with a slow response times out, and the timeout is reported once', async () => {
  mockNextResponse({ key: KEY, status: 200, delayMs: 200 });
  const error = await failure(new APIService(url, { timeout: 20 }).sendRequest());
  expect(error).toMatchObject({ name: 'Catch' });
  // `createRequest` hands the abort logger to `fetchWithClock`; other reports are filtered out
  // before counting.
  const aborts = phone.reports.filter(({ params }) => (params as { type?: string })?.type === 'API_ABORT');
  expect(aborts).toHaveLength(1);
});

test('the error message of a failed request contains the endpoint, but no card token or phone number', async () => {
  mockNextResponse({ key: 'retrieveCard', status: 500 });
  const error = await failure(
    new APIService(API_URLS.retrieveCard, {
      pathParams: 'card-token-1',
      queryParams: { mobile: '9876543210' },
    }).sendRequest(),
  );
  // Confirms that the number was sent, so its absence from the message below is due to
  // `getEndPoint`.
  expect(requests('retrieveCard')[0]).toMatchObject({ query: { mobile: '9876543210' } });
  expect(error.message).toBe('Invalid Resp 500 in /v1/retrieveCard/');
});
