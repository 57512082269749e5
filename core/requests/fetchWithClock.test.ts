import { serverTime, toDeviceTime } from '../helpers/serverTime';
import { settings } from '../settings';
import { fetchWithClock } from './fetchWithClock';

const NOW = Date.parse('2026-03-05T06:00:00Z');
const MINUTE_MS = 60_000;
beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

/**
 * Sends a request. The backend's clock is `ahead` milliseconds ahead of the phone, and the response takes `took`
 * milliseconds.
 */
async function ask(ahead: number | null, took = 0, method = 'POST', url = settings.baseUrl): Promise<void> {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    jest.setSystemTime(Date.now() + took);
    const date = ahead === null ? undefined : new Date(Date.now() + ahead).toUTCString();
    return new Response(null, { headers: date ? { date } : {} });
  });
  await fetchWithClock(url, { method });
}

test.each([
  ['the phone’s clock is fast', -3 * MINUTE_MS, 100, 'POST', -3 * MINUTE_MS],
  ['the phone’s clock is slow', 20 * MINUTE_MS, 100, 'PUT', 20 * MINUTE_MS],
  ['the phone’s clock is nearly right', 1800, 100, 'POST', 0],
  ['the response takes long', 0, 12_000, 'POST', 0],
  ['a response from yesterday’s cache is ignored', -24 * 60 * MINUTE_MS, 100, 'GET', 0],
])('`serverTime` returns the time of the backend’s clock: %s', async (_, ahead, took, method, known) => {
  await ask(0);
  await ask(ahead, took, method);
  expect(Math.abs(serverTime() - Date.now() - known)).toBeLessThan(1000);
});

test('`serverTime` ignores the time in responses from other servers than the backend', async () => {
  await ask(0);
  await ask(-3 * MINUTE_MS, 100, 'POST', 'https://shop.example');
  expect(serverTime()).toBe(Date.now());
});

test('`serverTime` stays correct after a slow response or a change of the phone’s clock', async () => {
  await ask(-3 * MINUTE_MS);
  const known = serverTime();
  await ask(null);
  // A slow response is less exact than an earlier quick one, so it doesn't change the time.
  await ask(-3 * MINUTE_MS - 1500, 5000);
  expect(serverTime() - known).toBe(5000);
  // `toDeviceTime` converts back to the phone's clock.
  expect(toDeviceTime(serverTime())).toBe(Date.now());
  await ask(0);
  expect(serverTime()).toBe(Date.now());
});
