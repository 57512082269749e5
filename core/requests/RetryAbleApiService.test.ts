/*
 * Checks how `RetryAbleApiService` repeats a request, when it stops, and how the next request can
 * be changed in between. Responses are queued first and used up in order, one for each request, so
 * the number of recorded requests shows how many retries took place.
 */
import { mockNextResponse, requests, signInAs } from '../../sandbox/testing';
import { API_URLS } from './API_URLS';
import { RetryAbleApiService, type RetryOptions } from './RetryAbleApiService';

const KEY = 'paymentOrderStatus';
type Status = { status: string };
const answer = (...statuses: string[]) => {
  for (const status of statuses) mockNextResponse({ key: KEY, status: 200, body: { status } });
};
/**
 * Shortens the wait between requests from the default 3000 ms to 1 ms.
 */
const poll = (options: RetryOptions<Status, Status>) =>
  new RetryAbleApiService<Status>(API_URLS[KEY], { retryDelay: 1, ...options });

beforeEach(() => signInAs('asha'));

test('`RetryAbleApiService` repeats a request while `checkCanRetry` returns true', async () => {
  answer('PENDING', 'PENDING', 'SUCCESS', 'never asked for');
  const seen = jest.fn();
  const request = poll({ checkCanRetry: ({ status }) => status === 'PENDING' });
  request.addListener(RetryAbleApiService.listenerTypes.STATE_CHANGE, seen);
  // `emitEvent` swallows this error, so the polling goes on.
  request.addListener('faulty', () => {
    throw new Error('not the poll’s fault');
  });
  expect(await request.sendRequest()).toEqual({ status: 'SUCCESS' });
  // Two calls for three requests: the last response is returned, not emitted.
  expect(seen.mock.calls).toEqual([[{ status: 'PENDING' }], [{ status: 'PENDING' }]]);
  expect(requests(KEY)).toHaveLength(3);
  expect(request.listeners).toEqual({});
});

test('`RetryAbleApiService` sends a request four times at most', async () => {
  answer('1', '2', '3', '4', '5');
  const checkCanRetry = jest.fn(() => true);
  // One request plus the default three retries makes four, so '5' is never fetched.
  expect(await poll({ checkCanRetry }).sendRequest()).toEqual({ status: '4' });
  // The fourth call comes after the last request, when its true no longer has an effect.
  expect(checkCanRetry).toHaveBeenCalledTimes(4);
});

test('after `cancelRetryReq`, `RetryAbleApiService` still sends the retry that is already scheduled, but no further retries', async () => {
  answer('PENDING', 'PENDING', 'PENDING');
  const request = poll({ checkCanRetry: () => true });
  // Listeners run after `canRetry` was decided, so the second request still follows. Its check
  // then finds no `checkCanRetry` and stops.
  request.addListener('cancel', () => request.cancelRetryReq());
  await request.sendRequest();
  expect(requests(KEY)).toHaveLength(2);
});

test('when `RetryAbleApiService` repeats a request, `requestMiddleWare` can change some parameters, such as the page number', async () => {
  answer('', '', '');
  await poll({
    method: 'POST',
    queryParams: { page: 0, sort: 'new & old' },
    body: { filter: 'food' },
    checkCanRetry: (_data, _response, request) => {
      // `retryCount` rises only after this function returns, hence the + 1: pages 1 and 2 are
      // requested, and 3 ends the loop.
      const page = request.retryCount + 1;
      request.requestMiddleWare({
        urlOptions: { queryParams: { page } },
        body: { page },
        header: { 'x-page': page },
      });
      return page < 3;
    },
  }).sendRequest();
  expect(requests(KEY).map(({ query, body, headers }) => [query, body, headers['x-page']])).toEqual([
    [{ page: '0', sort: 'new & old' }, { filter: 'food' }, undefined],
    [{ page: '1', sort: 'new & old' }, { filter: 'food', page: 1 }, '1'],
    [{ page: '2', sort: 'new & old' }, { filter: 'food', page: 2 }, '2'],
  ]);
});

test('`RetryAbleApiService` rejects instead of retrying if the session has expired', async () => {
  // `validateRequest` throws before `checkCanRetry` is asked.
  mockNextResponse({ key: KEY, status: 401 });
  await expect(poll({ checkCanRetry: () => true }).sendRequest()).rejects.toMatchObject({
    name: 'SessionExpired',
  });
});
