import { createQuorvelError } from '../errors/errorFactory';
import { isSessionExpired } from '../errors/isSessionExpired';
import { errorNames } from '../errors/QuorvelError';
import { httpStatusOf } from '../errors/showErrorToast';
import { serverTime } from '../helpers/serverTime';
import { showToast } from '../logging/showToast';
import { NavigationService } from '../navigation/NavigationService';
import { onSessionEnd } from '../session/endSession';
import { createStatusPoller } from './createStatusPoller';
import { isRefusal, wasNeverSent } from './isRefusal';
import type { Pending } from './pendingItems';
import { pause, timeSince } from './timing';

export const OUTCOME_UNKNOWN = 'We’re checking if this went through. Please wait before you try again.';

interface Change<Made> {
  /** What mustn't happen twice at a time: "chest 12". */
  id: string;
  send: () => Promise<Made>;
  /**
   * Looks for this very change in the backend's records: it is like what was asked for in every field, and wasn't there
   * before (`readBeforeSending`). Undefined where it isn't there. Left out where nothing tells: then nobody ever knows.
   */
  find?: () => Promise<Made | undefined>;
  /** Comes once, also long after the page was left; undefined: nothing was made. */
  onEnd?: (made: Made | undefined) => void;
  /** What a customer reads who has been told that nobody knows yet. They say what it is about. */
  texts?: { made: string; notMade: string };
  /** A bank moves the money: it may come at any time, so that nobody can say that it doesn't. */
  isAtBank?: boolean;
  /** The next one is wanted, too, such as more points for the bill: of an earlier one the customer only has to know. */
  isRepeatable?: boolean;
  /**
   * True if the request is sent again whenever the response got lost and `find` doesn't find the change. Only for
   * `sendNewest`, and only for changes that do no harm if they are made twice, such as a lock.
   */
  isRetried?: boolean;
}

export type Sent<Made> =
  /** `isEarlier`: by an earlier press; what was asked for now wasn't sent. */
  | { is: 'made'; made: Made; isEarlier?: boolean }
  | { is: 'refused'; error: unknown }
  /** The customer has read it, and hears the end, if they haven't yet. */
  | { is: 'unknown' };

/** What the backend books itself shows in its records by then, in milliseconds, or it was never made. */
const SHOWS_WITHIN = 60_000;
/** The same where the backend itself has answered that it failed, and nothing is on its way any more. */
const SHOWS_AFTER_FAILURE = 10_000;
/** The same for a request that is sent again. The customer hears the result about a minute after the press. */
const SHOWS_AFTER_RETRIES = 45_000;

interface Unanswered extends Pending, Pick<Change<unknown>, 'onEnd' | 'texts' | 'isAtBank'> {
  find: () => Promise<unknown>;
  showsWithin: number;
  /** Returns true if the backend has refused the request that was sent again. */
  isRefused?: () => boolean;
}

const unanswered = createStatusPoller<Unanswered, unknown>({
  fetchStatus: ({ find }) => find(),
  outcomeOf(made, { isAtBank, showsWithin, isRefused }, age) {
    if (made !== undefined) return 'made';
    return isRefused?.() || (age > showsWithin && !isAtBank) ? 'not made' : undefined;
  },
  onSettled(made, { onEnd, texts }) {
    onEnd?.(made);
    return made === undefined ? texts?.notMade : texts?.made;
  },
});

/**
 * Whether nobody knows yet what became of it, for a page that then offers no second one. It is asked for whenever the
 * page is looked at, which shows the end itself: no toast comes.
 */
export function useUnanswered(id: string): boolean {
  const isOwn = (item: Unanswered) => item.id === id;
  unanswered.useEnd(isOwn, () => {});
  return unanswered.use(isOwn).length > 0;
}

/** Changes on their way, by their ids. */
const running = new Map<string, Promise<Sent<unknown>>>();
/** The newest press for each thing that is set. */
const newest = new Map<string, object>();
onSessionEnd(() => {
  running.clear();
  newest.clear();
});

/**
 * What has to be known before something is sent, such as what is there already. Where it can't be read, nothing is sent,
 * and the failure says so.
 */
export async function readBeforeSending<Known>(read: () => Promise<Known>): Promise<Known> {
  try {
    return await read();
  } catch (error) {
    if (isSessionExpired(error)) throw error;
    throw createQuorvelError(`Nothing was sent: ${error}`, undefined, errorNames.LogicFailed);
  }
}

/** `error`: why nobody knows what became of the request. */
type Attempt<Made> = Exclude<Sent<Made>, { is: 'unknown' }> | { is: 'unknown'; error: unknown };

/** The backend's answer, or its records where it refuses: phones send a request again when the line breaks. */
async function attempt<Made>({ send, find }: Change<Made>): Promise<Attempt<Made>> {
  try {
    return { is: 'made', made: await send() };
  } catch (error) {
    if (wasNeverSent(error)) return { is: 'refused', error };
    if (!isRefusal(error)) return { is: 'unknown', error };
    if (!find) return { is: 'refused', error };
    try {
      const made = await find();
      return made === undefined ? { is: 'refused', error } : { is: 'made', made };
    } catch (failure) {
      return isSessionExpired(failure) ? { is: 'refused', error: failure } : { is: 'unknown', error };
    }
  }
}

/** In milliseconds: who reads the end by then needs no word before it, which would stand above it. */
const TOAST_DELAY_MS = 1000;

/** Says that nobody knows yet, unless the backend's records tell at once what was made. */
async function tellDoubt(found: Promise<unknown>): Promise<void> {
  const isClear = found.then(
    (made) => made !== undefined,
    () => true, // The session has ended, which has a dialog of its own.
  );
  if (!(await Promise.race([isClear, pause(TOAST_DELAY_MS).then(() => false)]))) showToast(OUTCOME_UNKNOWN);
}

function remember<Made>(
  { id, find, onEnd, texts, isAtBank, isRetried }: Change<Made>,
  error?: unknown,
  isRefused?: () => boolean,
): void {
  const end = onEnd as Unanswered['onEnd']; // `onEnd` hears what its own `find` has found.
  const usual = isRetried ? SHOWS_AFTER_RETRIES : SHOWS_WITHIN;
  const showsWithin = httpStatusOf(error) === 500 ? SHOWS_AFTER_FAILURE : usual;
  if (find)
    unanswered.add({ id, since: serverTime(), find, onEnd: end, texts, isAtBank, showsWithin, isRefused });
}

/** What became of an earlier press for the same. Undefined: this one is sent. */
async function hearEarlier<Made>({ id, isRepeatable }: Change<Made>): Promise<Sent<Made> | undefined> {
  let earlier: Sent<Made> | undefined;
  const isClear = await unanswered.mayPay(
    (item) => item.id === id,
    async ({ item, state, isMade, wasTold }) => {
      if (!isMade) {
        showToast(OUTCOME_UNKNOWN);
        return false;
      }
      // The customer may have taken it back since.
      const made = isRepeatable && wasTold ? undefined : await item.find().catch(() => state);
      if (made !== undefined) earlier = { is: 'made', made: made as Made, isEarlier: true }; // The same id's.
      return true;
    },
  );
  // From now on the customer knows of it.
  if (earlier) unanswered.drop(id);
  return earlier ?? (isClear ? undefined : { is: 'unknown' });
}

async function goThrough<Made>(change: Change<Made>): Promise<Sent<Made>> {
  const { id, find, onEnd } = change;
  const { currentRouteKey: page } = new NavigationService();
  const isInFront = () => new NavigationService().currentRouteKey === page;
  const earlier = await hearEarlier(change);
  if (earlier) return earlier;
  const sent = await attempt(change);
  if (sent.is !== 'unknown') {
    onEnd?.(sent.is === 'made' ? sent.made : undefined);
    return sent;
  }
  if (!find) {
    showToast(OUTCOME_UNKNOWN);
    return { is: 'unknown' };
  }
  let isClear = false;
  const hearEnd = (made?: Made) => {
    isClear = true;
    onEnd?.(made);
  };
  remember({ ...change, onEnd: hearEnd }, sent.error);
  const end = unanswered.follow(id, isInFront);
  tellDoubt(end);
  const made = await end;
  if (made !== undefined) return { is: 'made', made: made as Made }; // What its own `find` has found.
  // Elsewhere the customer has just read it.
  return isClear && isInFront() ? { is: 'refused', error: sent.error } : { is: 'unknown' };
}

/**
 * Sends what costs money or points, once: a second press gets the outcome of the first. Without an answer the backend's
 * records are asked what became of it, for a quarter of a minute while the page waits and then wherever the customer is.
 */
export function sendOnce<Made>(change: Change<Made>): Promise<Sent<Made>> {
  const { id } = change;
  const sending =
    (running.get(id) as Promise<Sent<Made>> | undefined) ?? // The same thing, so the same answer.
    goThrough(change).catch((error): Sent<Made> => ({ is: 'refused', error }));
  running.set(id, sending);
  sending.then(() => running.get(id) === sending && running.delete(id));
  return sending;
}

/** Looks for a change whose response got lost. If it wasn't made and `isRetried` is set, sends the request again. */
async function check<Made>(change: Change<Made>, mayRetry: () => boolean): Promise<Attempt<Made>> {
  const made = await change.find?.();
  if (made !== undefined) return { is: 'made', made };
  return change.isRetried && mayRetry() ? attempt(change) : { is: 'unknown', error: undefined };
}

/** Goes on checking a change while the customer uses the app, and tells them the result. */
function checkLater<Made>(change: Change<Made>, isNewest: () => boolean, error: unknown): void {
  const since = serverTime();
  // The app may check again after hours in the background, when the customer no longer expects the change.
  const mayRetry = () => isNewest() && timeSince(since) < SHOWS_WITHIN;
  let isRefused = false;
  const find = async () => {
    const sent = await check(change, mayRetry);
    if (sent.is === 'made') return sent.made;
    if (sent.is === 'refused' && isSessionExpired(sent.error)) throw sent.error;
    isRefused = sent.is === 'refused';
    return undefined;
  };
  remember({ ...change, find: change.find && find }, error, () => isRefused);
  unanswered.follow(change.id).catch(() => {});
}

/**
 * Sends what only sets something: a lock, a limit. It never waits for an earlier press, and the newest one counts: what
 * became of the others neither `onEnd` nor the caller hears.
 */
export async function sendNewest<Made>(change: Change<Made>): Promise<Sent<Made>> {
  const { id, onEnd } = change;
  const own = {};
  // Also false once the session has ended.
  const isNewest = () => newest.get(id) === own;
  newest.set(id, own);
  unanswered.drop(id);
  let sent = await attempt(change);
  if (sent.is === 'unknown' && isNewest()) {
    const lost = sent;
    const checked = check(change, isNewest).catch(() => lost);
    tellDoubt(checked.then(({ is }) => (is === 'unknown' ? undefined : is)));
    sent = await checked;
    if (sent.is === 'unknown' && isNewest()) checkLater(change, isNewest, lost.error);
  }
  if (sent.is === 'unknown' || !isNewest()) return { is: 'unknown' };
  onEnd?.(sent.is === 'made' ? sent.made : undefined);
  return sent;
}
