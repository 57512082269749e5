import { network } from '../../platform/network';
import { isSessionExpired } from '../errors/isSessionExpired';
import { isUnanswered } from '../errors/isUnanswered';
import { pause } from './timing';

/**
 * Returns the pause after a try, in milliseconds. From the second try on, the pause is longer and random, so that the
 * phones don't all ask an overloaded backend again at the same moment.
 */
const pauseAfter = (tries: number): number => (tries === 1 ? 1000 : 2000 + Math.random() * 2000);
/** No try begins later than this after the first one: the customer has waited long enough. */
const LAST_TRY_AFTER_MS = 30_000;

/** False where there is one already, or the phone can't tell. */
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
 * Reads what a page can't do without. A customer who is in a tunnel is told by the app's own page that there is no
 * network; afterwards it goes on here, and not with an error. An answer that is lost is asked for again, unless the page
 * does that itself: `mostTries` is 1 then. For queries only: a change may have been made.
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
