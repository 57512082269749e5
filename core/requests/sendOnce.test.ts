/*
 * Tests how a change ends under `sendOnce` and `sendNewest` when its response succeeds, refuses,
 * fails or is lost. The shared `change` sends a mocked request, while its `find` reads `booked`,
 * so a test decides separately what the backend answers and what it has really done. The outcome
 * shows in the returned value, in `ended`, in the toasts and in the number of requests. Short real
 * sleeps give the checks that go on after a call time to run, and `beforeEach` empties the shared
 * state.
 */
import { crashReports } from '../../platform/crashReports';
import { toast } from '../../platform/toast';
import { mockNextResponse, requests, signInAs } from '../../sandbox/testing';
import { sleep } from '../helpers/sleep';
import { NavigationService } from '../navigation/NavigationService';
import { API_URLS } from './API_URLS';
import { APIService } from './APIService';
import { OUTCOME_UNKNOWN, readBeforeSending, SETTING_UNKNOWN, sendNewest, sendOnce } from './sendOnce';
import { timeScale } from './timing';

const KEY = 'updateCreditLimit';
/** Simulated data of the backend: the changes that were made. */
let booked: string[] = [];
/**
 * Collects what `onEnd` receives: the value of a change that was made, or undefined for one that
 * wasn't.
 */
const ended: (string | undefined)[] = [];
const change = {
  id: 'limit',
  send: () =>
    new APIService(API_URLS[KEY], {
      method: 'POST',
      successResp: [202],
      // Differs from the values in `booked`, so a result shows whether it came from the response
      // or from `find`.
      validator: () => 'by answer',
    }).sendRequest(),
  find: async () => booked[0],
  onEnd: (made: string | undefined) => void ended.push(made),
  texts: { made: 'Your limit is higher', notMade: 'Your limit stays' },
};
const answer = (status: number) => mockNextResponse({ key: KEY, status, body: {} });

const show = jest.spyOn(toast, 'show').mockImplementation(() => {});
const toasts = () => show.mock.calls.map(([text]) => text);

beforeEach(async () => {
  await signInAs('asha');
  booked = [];
  ended.length = 0;
  show.mockClear();
});

test.each<[string, number, string[], object, string[]]>([
  ['a successful response', 202, [], { is: 'made', made: 'by answer' }, []],
  ['a refusal', 409, [], { is: 'refused' }, []],
  ['a refusal of a request that the phone sent twice', 409, ['booked'], { is: 'made', made: 'booked' }, []],
  ['an expired session', 401, [], { is: 'refused' }, []],
  ['a server error after the change was made', 502, ['booked'], { is: 'made', made: 'booked' }, []],
  ['a lost response, although the change was made', 0, ['booked'], { is: 'made', made: 'booked' }, []],
  ['a server error, and the change wasn’t made', 500, [], { is: 'refused' }, [OUTCOME_UNKNOWN]],
])(
  'for a double tap, `sendOnce` sends one request and returns the same result to both callers after %s',
  async (_, status, records, expected, told) => {
    answer(status);
    booked = records;
    // Responses can take longer than usual on a busy machine, so the app's clock runs slower here.
    const { speed } = timeScale;
    timeScale.speed = speed / 10;
    // Both taps of a double tap get one result.
    const both = await Promise.all([sendOnce(change), sendOnce(change)]);
    // Restored before the expectations, so that a failing one can't leave the slower clock to
    // later tests, which rely on sleeps of 100 and 800 ms.
    timeScale.speed = speed;
    expect(both[0]).toMatchObject(expected);
    // `toBe` requires the very same object, so the second tap has joined the first call instead of
    // producing an equal result of its own.
    expect(both[1]).toBe(both[0]);
    expect(requests(KEY)).toHaveLength(1);
    // One entry for two callers: `onEnd` runs once per change. Status 409 with a booked change
    // gives ["booked"], and status 500 without one gives [undefined].
    expect(ended).toEqual([(expected as { made?: string }).made]);
    expect(toasts()).toEqual(told);
  },
);

test.each([
  ['refused', 'both the request and the check for its result fail with status 401', 401],
  ['unknown', 'the request gets no response and only the check fails with status 401', 0],
])('with `hasOwn401`, `sendOnce` returns "%s" if %s', async (is, _, status) => {
  const post = () =>
    new APIService(API_URLS[KEY], { method: 'POST', successResp: [202], hasOwn401: true }).sendRequest();
  answer(status);
  // Queued behind the first response, so the request itself gets `status` and the checks through
  // `find`, which use the same key, get 401. A 401 for the check says nothing about the change, so
  // the lost request stays unknown.
  mockNextResponse({ key: KEY, status: 401, body: {}, times: 50 });
  expect(await sendOnce({ id: 'limit', send: post, find: post })).toMatchObject({ is });
});

test('a crash report is sent only if the result of a change stays unknown', async () => {
  const record = jest.spyOn(crashReports, 'record').mockImplementation(() => {});
  const reports = () => record.mock.calls.filter(([report]) => `${report}`.startsWith('Unknown result: '));
  for (const send of [sendOnce, sendNewest]) {
    record.mockClear();
    booked = ['booked'];
    answer(0);
    expect(await send(change)).toMatchObject({ is: 'made' });
    booked = [];
    answer(409);
    // Each case in a pass has its own id, so that none of them meets the result of another.
    expect(await send({ ...change, id: 'refused' })).toMatchObject({ is: 'refused' });
    expect(reports()).toEqual([]);
    answer(0);
    expect(await send({ ...change, id: 'lost' })).toEqual({ is: 'unknown' });
    expect(reports()).toHaveLength(1);
  }
  record.mockRestore();
});

test('if the response is lost and the customer has left the page, `sendOnce` finds the result and shows it in a toast', async () => {
  const page = jest.spyOn(NavigationService.prototype, 'currentRouteKey', 'get').mockReturnValue('limit-1');
  mockNextResponse({ key: KEY, status: 0, delayMs: 20 });
  booked = ['booked'];
  const sending = sendOnce(change);
  // The request is still open for 20 ms, so its result arrives when another page is in front. On
  // an unchanged page, the same lost response with a booked change shows no toast.
  page.mockReturnValue('limit-2');
  expect(await sending).toMatchObject({ is: 'made' });
  expect(toasts()).toEqual([change.texts.made]);
  page.mockRestore();
});

test('if `readBeforeSending` can’t load the data that a request needs, `sendOnce` doesn’t send the request', async () => {
  const send = async () => {
    await readBeforeSending(() => Promise.reject(new Error('No answer')));
    return change.send();
  };
  // The failure counts as a refusal and not as an unknown result, so the same id can be sent right
  // afterwards.
  expect(await sendOnce({ ...change, send })).toMatchObject({ is: 'refused' });
  expect(requests(KEY)).toEqual([]);
  answer(202);
  expect(await sendOnce(change)).toMatchObject({ is: 'made' });
});

test('while the result of a request is unknown, `sendOnce` doesn’t send the request again', async () => {
  answer(0);
  expect(await sendOnce(change)).toEqual({ is: 'unknown' });
  expect(await sendOnce(change)).toEqual({ is: 'unknown' });
  expect(requests(KEY)).toHaveLength(1);
  expect(ended).toEqual([]);
  // Long enough for the checks to give up: `find` never returns a change, so `onEnd` receives
  // undefined and the id is free again.
  await sleep(800);
  expect(ended).toEqual([undefined]);
  // Each of the two calls shows that the outcome is unknown, although only the first sent a
  // request. The third toast comes from the checks that went on.
  expect(toasts()).toEqual([OUTCOME_UNKNOWN, OUTCOME_UNKNOWN, change.texts.notMade]);
  answer(202);
  expect(await sendOnce(change)).toMatchObject({ is: 'made' });
  expect(requests(KEY)).toHaveLength(2);
});

test('`sendOnce` doesn’t send a change again if the backend has made the change but the response was lost', async () => {
  answer(0);
  expect(await sendOnce(change)).toEqual({ is: 'unknown' });
  booked = ['late'];
  // The second call finds the change of the first and sends nothing. `isEarlier` tells the caller
  // that the success belongs to the earlier request.
  expect(await sendOnce(change)).toEqual({ is: 'made', made: 'late', isEarlier: true });
  expect(requests(KEY)).toHaveLength(1);
  expect(ended).toEqual(['late']);
});

test('with `isRepeatable`, `sendOnce` can send the same change a second time after the first one has succeeded', async () => {
  const more = { ...change, isRepeatable: true };
  answer(0);
  expect(await sendOnce(more)).toEqual({ is: 'unknown' });
  booked = ['late'];
  expect(await sendOnce(more)).toMatchObject({ isEarlier: true });
  booked = [];
  answer(0);
  expect(await sendOnce(more)).toEqual({ is: 'unknown' });
  booked = ['later'];
  // The checks find "later" in this time, so the third call is settled. The next call then sends a
  // new request, although `find` still returns the earlier change.
  await sleep(100);
  answer(202);
  expect(await sendOnce(more)).toEqual({ is: 'made', made: 'by answer' });
  // The first, third and fourth calls each sent a request; the second only reported the earlier
  // change.
  expect(requests(KEY)).toHaveLength(3);
});

test('`sendOnce` sends a request again if the customer has undone the change from the first request', async () => {
  answer(0);
  expect(await sendOnce(change)).toEqual({ is: 'unknown' });
  booked = ['late'];
  await sleep(100);
  expect(ended).toEqual(['late']);
  // The change was found and reported before, but `find` no longer returns it, so the earlier
  // success must not stand in for the new request.
  booked = [];
  answer(202);
  expect(await sendOnce(change)).toEqual({ is: 'made', made: 'by answer' });
  expect(requests(KEY)).toHaveLength(2);
});

test('if `sendNewest` is called a second time before the first call has finished, the first call returns "unknown"', async () => {
  mockNextResponse({ key: KEY, status: 202, body: {}, delayMs: 50 });
  answer(202);
  // Unlike with `sendOnce`, both requests go out. The newer call decides the setting, so the older
  // one can't say what holds and doesn't reach `onEnd`.
  expect(await Promise.all([sendNewest(change), sendNewest(change)])).toEqual([
    { is: 'unknown' },
    { is: 'made', made: 'by answer' },
  ]);
  expect(ended).toEqual(['by answer']);
  expect(requests(KEY)).toHaveLength(2);
});

test('after a newer change has succeeded, `sendNewest` ignores the result of an older change', async () => {
  answer(0);
  expect(await sendNewest(change)).toEqual({ is: 'unknown' });
  answer(202);
  expect(await sendNewest(change)).toMatchObject({ is: 'made' });
  // A check that still ran for the first change would find this value and add "late" to `ended`,
  // which would replace the newer setting for the caller.
  booked = ['late'];
  await sleep(100);
  expect(ended).toEqual(['by answer']);
  expect(toasts()).toEqual([SETTING_UNKNOWN]);
});

test('if the backend doesn’t respond to two changes of a setting, the app only checks whether the second change was saved', async () => {
  mockNextResponse({ key: KEY, status: 0, times: 2 });
  expect(await sendNewest(change)).toEqual({ is: 'unknown' });
  expect(await sendNewest(change)).toEqual({ is: 'unknown' });
  booked = ['late'];
  await sleep(100);
  // Two calls were left open, but "late" is reported once, because only the newer change is still
  // being checked. The toasts match: one for each unknown result, then a single success.
  expect(ended).toEqual(['late']);
  expect(toasts()).toEqual([SETTING_UNKNOWN, SETTING_UNKNOWN, change.texts.made]);
});
