import { network } from '../../platform/network';
import { isSessionExpired } from '../errors/isSessionExpired';
import { isUnanswered } from '../errors/isUnanswered';
import { pause } from './timing';

/**
 * Returns the delay before the next request, in milliseconds. After the second request, the delay is longer and random,
 * so that the phones don't all send requests to an overloaded backend at the same moment.
 */
const pauseAfter = (tries: number): number => (tries === 1 ? 1000 : 2000 + Math.random() * 2000);
/** Time after the first request during which the request may be repeated, in milliseconds. */
const LAST_TRY_AFTER_MS = 30_000;

/**
 * If the phone is offline, waits until it is online and returns true. Otherwise returns false immediately, also if the
 * state of the connection is unknown.
 */
async function hasWaitedForNetwork(): Promise<boolean> {
  const state = await network.now().catch(() => undefined);
  if (state?.isConnected !== false) return false;
  await new Promise<void>((resolve) => {
    const stop = network.subscribe(({ isConnected }) => {
      if (!isConnected) return;
      resolve();
      stop();
    });
  });
  return true;
}

/**
 * Fetches data that a page needs, and repeats the request if its response gets lost, up to `mostTries` requests in
 * total. If the phone is offline, waits for the network, because the app already shows an offline page. Only use this
 * function to read data, because a repeated change could happen twice.
 */
export async function fetchWithRetry<Answer>(read: () => Promise<Answer>, mostTries = 3): Promise<Answer> {
  const last = Date.now() + LAST_TRY_AFTER_MS;
  for (let tries = 1; ; tries++) {
    try {
      return await read();
    } catch (error) {
      if (isSessionExpired(error)) throw error;
      if (await hasWaitedForNetwork()) return fetchWithRetry(read, mostTries);
      const wait = pauseAfter(tries);
      if (!isUnanswered(error) || tries === mostTries || Date.now() + wait > last) throw error;
      await pause(wait);
    }
  }
}
