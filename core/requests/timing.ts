import { serverTime } from '../helpers/serverTime';
import { sleep } from '../helpers/sleep';
import { dropAfterSignOut } from '../session/dropAfterSignOut';

/** Factor by which the app's delays are shortened. Above 1 only in tests, which would otherwise take hours. */
export const timeScale = { speed: 1 };

/** Waits for `ms` milliseconds. The promise stays pending if the session ends. */
export const pause = (ms: number): Promise<void> => dropAfterSignOut(sleep(ms / timeScale.speed));

/**
 * Returns how many milliseconds have passed since a time that `serverTime` has returned. In tests, time can pass faster
 * (see `timeScale`).
 */
export const timeSince = (since: number): number => (serverTime() - since) * timeScale.speed;
