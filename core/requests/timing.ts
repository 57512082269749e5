import { serverTime } from '../helpers/serverTime';
import { sleep } from '../helpers/sleep';
import { dropAfterSignOut } from '../session/dropAfterSignOut';

/** How many times faster the app waits, for the backend or the customer: the sandbox's tests would take hours. */
export const timeScale = { speed: 1 };

/** Milliseconds between two questions; never over when the session ends before. */
export const pause = (ms: number): Promise<void> => dropAfterSignOut(sleep(ms / timeScale.speed));

/** Milliseconds since a moment of `serverTime`, as long as they count for a customer who waits. */
export const timeSince = (since: number): number => (serverTime() - since) * timeScale.speed;
