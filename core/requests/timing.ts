import { serverTime } from '../helpers/serverTime';
import { sleep } from '../helpers/sleep';
import { dropAfterSignOut } from '../session/dropAfterSignOut';

/** Factor by which the app's delays are shortened. Above 1 only in tests, which would otherwise take hours. */
export const timeScale = { speed: 1 };

/** Waits for `ms` milliseconds. The promise stays pending if the session ends. */
export const pause = (ms: number): Promise<void> => dropAfterSignOut(sleep(ms / timeScale.speed));

/**
 * Returns the milliseconds that have passed since `since`, which is a time of `serverTime`. Time passes faster in tests
 * (see `timeScale`).
 */
export const timeSince = (since: number): number => (serverTime() - since) * timeScale.speed;
