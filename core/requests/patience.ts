import { companyTime } from '../helpers/companyTime';
import { sleep } from '../helpers/sleep';
import { duringSession } from '../session/duringSession';

/** How many times faster the app waits, for the company or the customer: the sandbox's tests would take hours. */
export const patience = { speed: 1 };

/** Milliseconds between two questions; never over when the session ends before. */
export const pause = (ms: number): Promise<void> => duringSession(sleep(ms / patience.speed));

/** Milliseconds since a moment of `companyTime`, as long as they count for a customer who waits. */
export const timeSince = (since: number): number => (companyTime() - since) * patience.speed;
