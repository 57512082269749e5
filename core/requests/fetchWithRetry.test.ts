/*
 * Checks when a failed read is sent again and when its error reaches the caller. The offline test
 * mocks the network state and its subscription, so that it decides itself when the connection
 * returns. The online tests mock a connected phone and count the attempts, because a read that
 * fails there may be repeated only within a limited number of requests and a limited time.
 */
import { network } from '../../platform/network';
import { mockNextResponse, requests, signInAs } from '../../sandbox/testing';
import { catchAndThrow } from '../errors/catchAndThrow';
import { API_URLS } from './API_URLS';
import { APIService } from './APIService';
import { fetchWithRetry } from './fetchWithRetry';

const state = (isConnected: boolean) => ({
  type: 'wifi',
  isConnected,
  isInternetReachable: null,
  isConnectionExpensive: null,
});

test('a request that failed offline is repeated when the phone is online again', async () => {
  let tell: Parameters<typeof network.subscribe>[0] = () => {};
  const stop = jest.fn();
  jest.spyOn(network, 'now').mockResolvedValue(state(false));
  jest.spyOn(network, 'subscribe').mockImplementation((fn) => {
    tell = fn;
    return stop;
  });
  const read = jest.fn().mockRejectedValueOnce(new Error('no network')).mockResolvedValue('there');
  const reading = fetchWithRetry(read);
  // Lets the failed read get as far as `network.subscribe`. Until then, `tell` is still the empty
  // function, so the news about the connection would be lost and the read would wait forever.
  await jest.requireActual('node:timers/promises').setImmediate();
  tell(state(false));
  expect(read).toHaveBeenCalledTimes(1);
  tell(state(true));
  expect(await reading).toBe('there');
  expect(stop).toHaveBeenCalledTimes(1);
});

describe('`fetchWithRetry` while the phone is online', () => {
  const KEY = 'cardStatus';
  const wifiPage = '<html>Sign in to use this Wi-Fi</html>';
  const ask = () => fetchWithRetry(() => new APIService(API_URLS[KEY]).sendRequest());
  beforeEach(async () => {
    jest.spyOn(network, 'now').mockResolvedValue(state(true));
    await signInAs('asha');
  });

  // `asked` is the expected number of requests, and `isRead` tells whether data arrived in the
  // end. After two lost responses, the third request still succeeds. After three, the limit is
  // reached and the error is thrown.
  test.each([
    ['the first response gets lost', { status: 0 }, 2, true],
    ['two responses get lost', { status: 0, times: 2 }, 3, true],
    ['all responses get lost', { status: 0, times: 3 }, 3, false],
    ['an error response isn’t repeated', { status: 500 }, 1, false],
  ])('`fetchWithRetry` sends a request three times at most: %s', async (_, answer, asked, isRead) => {
    mockNextResponse({ key: KEY, ...answer });
    expect(await ask().then(Boolean, () => false)).toBe(isRead);
    expect(requests(KEY)).toHaveLength(asked);
  });

  test('`fetchWithRetry` repeats a request if a Wi-Fi login page arrives instead of the backend’s response', async () => {
    jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response(wifiPage));
    expect(await ask()).toHaveProperty('cardDetailsList');
  });

  test('`fetchWithRetry` stops repeating a failed request 30 seconds after the first attempt', async () => {
    const now = jest.spyOn(Date, 'now');
    const start = Date.now();
    const read = jest.fn(async () => {
      // Moves the clock to the limit during the first attempt. After the pause of one second, a
      // second request would start at 31 seconds, so the error is thrown without a pause.
      now.mockReturnValue(start + 30_000);
      throw catchAndThrow(new TypeError('Network request failed'));
    });
    await expect(fetchWithRetry(read)).rejects.toThrow('Network request failed');
    expect(read).toHaveBeenCalledTimes(1);
  });
});
