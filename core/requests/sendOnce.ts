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

export const OUTCOME_UNKNOWN =
  'We’re still checking if your request was successful. Please wait before you try again.';

interface Change<Made> {
  /** Id of the change, such as "chest 12". Only one change with this id can run at a time. */
  id: string;
  send: () => Promise<Made>;
  /**
   * Searches the backend's records for this change, after a response got lost. The record must match all fields and
   * must not have existed before (see `readBeforeSending`). Returns undefined if there is no such record. Without
   * `find`, a lost response stays unclear.
   */
  find?: () => Promise<Made | undefined>;
  /**
   * Called once with the result, even long after the customer has left the page. `made` is undefined if the change
   * wasn't made.
   */
  onEnd?: (made: Made | undefined) => void;
  /**
   * Toasts for the final result, if the customer was told that the result is unknown. Each text must name the change.
   */
  texts?: { made: string; notMade: string };
  /**
   * True if a bank transfers the money. The transfer can arrive at any time, so a missing record never means that it
   * has failed.
   */
  isAtBank?: boolean;
  /**
   * True if the customer may make this change several times, such as using more points for the bill. The next change
   * can be sent as soon as the customer knows the result of the earlier one.
   */
  isRepeatable?: boolean;
  /**
   * True if the request is sent again whenever the response got lost and `find` doesn't find the change. Only for
   * `sendNewest`, and only for changes that do no harm if they are made twice, such as a lock.
   */
  isRetried?: boolean;
}

export type Sent<Made> =
  /** `isEarlier` is true if an earlier tap made the change and the new request wasn't sent. */
  | { is: 'made'; made: Made; isEarlier?: boolean }
  | { is: 'refused'; error: unknown }
  /** The customer was told that the result is unknown, and will see the final result. */
  | { is: 'unknown' };

/**
 * Time until a change appears in the backend's records, in milliseconds. Without a record by then, the change wasn't
 * made.
 */
const RECORDED_WITHIN_MS = 60_000;
/**
 * Like `RECORDED_WITHIN_MS`, after a response of status 500. The time is shorter, because the backend has already finished
 * the request.
 */
const RECORDED_AFTER_FAILURE_MS = 10_000;
/** Like `RECORDED_WITHIN_MS`, for a request that is sent again. The customer sees the result about a minute after the tap. */
const RECORDED_AFTER_RETRIES_MS = 45_000;

interface PendingChange extends Pending, Pick<Change<unknown>, 'onEnd' | 'texts' | 'isAtBank'> {
  find: () => Promise<unknown>;
  recordedWithin: number;
  /** Returns true if the backend has refused the request that was sent again. */
  isRefused?: () => boolean;
}

const pendingChanges = createStatusPoller<PendingChange, unknown>({
  fetchStatus: ({ find }) => find(),
  outcomeOf(made, { isAtBank, recordedWithin, isRefused }, age) {
    if (made !== undefined) return 'made';
    return isRefused?.() || (age > recordedWithin && !isAtBank) ? 'not made' : undefined;
  },
  onSettled(made, { onEnd, texts }) {
    onEnd?.(made);
    return made === undefined ? texts?.notMade : texts?.made;
  },
});

/**
 * Returns true while the result of a change is unknown, so that the page can hide its button. The status is fetched
 * each time the page gets the focus. No toast is shown, because the page itself shows the result.
 */
export function useIsPending(id: string): boolean {
  const isOwn = (item: PendingChange) => item.id === id;
  pendingChanges.useResult(isOwn, () => {});
  return pendingChanges.use(isOwn).length > 0;
}

/** Running changes, by id. */
const running = new Map<string, Promise<Sent<unknown>>>();
/** Last tap for each setting, by id. */
const lastTaps = new Map<string, object>();
onSessionEnd(() => {
  running.clear();
  lastTaps.clear();
});

/**
 * Reads data that is needed before a change is sent, such as the existing records. If that fails, throws an error that
 * `sendOnce` handles as "refused", because nothing was sent.
 */
export async function readBeforeSending<Known>(read: () => Promise<Known>): Promise<Known> {
  try {
    return await read();
  } catch (error) {
    if (isSessionExpired(error)) throw error;
    throw createQuorvelError(`Nothing was sent: ${error}`, undefined, errorNames.LogicFailed);
  }
}

/** Result of sending a change. `error` is the reason if the result is unknown. */
type Attempt<Made> = Exclude<Sent<Made>, { is: 'unknown' }> | { is: 'unknown'; error: unknown };

/**
 * Sends the change. If the backend refuses, checks the records, because phones can send a request twice when the
 * connection breaks.
 */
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

/**
 * Delay before the toast for an unknown result, in milliseconds. If the result is known earlier, no toast is needed.
 */
const TOAST_DELAY_MS = 1000;

/** Tells the customer that the result is unknown, unless the records show it within a second. */
async function showUnknownResult(found: Promise<unknown>): Promise<void> {
  const isClear = found.then(
    (made) => made !== undefined,
    () => true, // Shows no toast if the session has expired, because the login dialog is already open.
  );
  if (!(await Promise.race([isClear, pause(TOAST_DELAY_MS).then(() => false)]))) showToast(OUTCOME_UNKNOWN);
}

function addPending<Made>(
  { id, find, onEnd, texts, isAtBank, isRetried }: Change<Made>,
  error?: unknown,
  isRefused?: () => boolean,
): void {
  // This cast is safe, because `onEnd` receives the result of its own `find`.
  const end = onEnd as PendingChange['onEnd'];
  const usual = isRetried ? RECORDED_AFTER_RETRIES_MS : RECORDED_WITHIN_MS;
  const recordedWithin = httpStatusOf(error) === 500 ? RECORDED_AFTER_FAILURE_MS : usual;
  if (find)
    pendingChanges.add({
      id,
      since: serverTime(),
      find,
      onEnd: end,
      texts,
      isAtBank,
      recordedWithin,
      isRefused,
    });
}

/** Checks an earlier change with this id. Returns undefined if the new change can be sent. */
async function findEarlier<Made>({ id, isRepeatable }: Change<Made>): Promise<Sent<Made> | undefined> {
  let earlier: Sent<Made> | undefined;
  const isClear = await pendingChanges.mayPay(
    (item) => item.id === id,
    async ({ item, state, isMade, wasShown }) => {
      if (!isMade) {
        showToast(OUTCOME_UNKNOWN);
        return false;
      }
      // Checks the records again, because the customer may have undone the change.
      const made = isRepeatable && wasShown ? undefined : await item.find().catch(() => state);
      // This cast is safe, because the change has the same id.
      if (made !== undefined) earlier = { is: 'made', made: made as Made, isEarlier: true };
      return true;
    },
  );
  // The customer now knows the result, so the earlier change is removed.
  if (earlier) pendingChanges.drop(id);
  return earlier ?? (isClear ? undefined : { is: 'unknown' });
}

async function sendAndCheck<Made>(change: Change<Made>): Promise<Sent<Made>> {
  const { id, find, onEnd } = change;
  const { currentRouteKey: page } = new NavigationService();
  const isInFront = () => new NavigationService().currentRouteKey === page;
  const earlier = await findEarlier(change);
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
  const reportResult = (made?: Made) => {
    isClear = true;
    onEnd?.(made);
  };
  addPending({ ...change, onEnd: reportResult }, sent.error);
  const end = pendingChanges.follow(id, isInFront);
  showUnknownResult(end);
  const made = await end;
  // This cast is safe, because the result comes from its own `find`.
  if (made !== undefined) return { is: 'made', made: made as Made };
  // If the customer has left the page, a toast has already shown the result.
  return isClear && isInFront() ? { is: 'refused', error: sent.error } : { is: 'unknown' };
}

/**
 * Sends a change that costs money or points, and makes sure that it happens once. A second tap gets the result of the
 * first. If the response gets lost, checks the backend's records: for about 15 seconds while the page waits, and then
 * in the background.
 */
export function sendOnce<Made>(change: Change<Made>): Promise<Sent<Made>> {
  const { id } = change;
  // This cast is safe, because changes with equal ids have equal types.
  const sending =
    (running.get(id) as Promise<Sent<Made>> | undefined) ??
    sendAndCheck(change).catch((error): Sent<Made> => ({ is: 'refused', error }));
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

/** Continues to check a change in the background, and shows the result to the customer. */
function checkLater<Made>(change: Change<Made>, isNewest: () => boolean, error: unknown): void {
  const since = serverTime();
  // Sends the request again only during the first minute. The app may continue hours later, when the customer no longer
  // expects the change.
  const mayRetry = () => isNewest() && timeSince(since) < RECORDED_WITHIN_MS;
  let isRefused = false;
  const find = async () => {
    const sent = await check(change, mayRetry);
    if (sent.is === 'made') return sent.made;
    if (sent.is === 'refused' && isSessionExpired(sent.error)) throw sent.error;
    isRefused = sent.is === 'refused';
    return undefined;
  };
  addPending({ ...change, find: change.find && find }, error, () => isRefused);
  pendingChanges.follow(change.id).catch(() => {});
}

/**
 * Sends a change that only sets a value, such as a lock or a limit. Doesn't wait for earlier changes. Only the last
 * change reports its result, and earlier calls return "unknown".
 */
export async function sendNewest<Made>(change: Change<Made>): Promise<Sent<Made>> {
  const { id, onEnd } = change;
  const own = {};
  // Returns false after a newer change, and after the session has ended.
  const isNewest = () => lastTaps.get(id) === own;
  lastTaps.set(id, own);
  pendingChanges.drop(id);
  let sent = await attempt(change);
  if (sent.is === 'unknown' && isNewest()) {
    const lost = sent;
    const checked = check(change, isNewest).catch(() => lost);
    showUnknownResult(checked.then(({ is }) => (is === 'unknown' ? undefined : is)));
    sent = await checked;
    if (sent.is === 'unknown' && isNewest()) checkLater(change, isNewest, lost.error);
  }
  if (sent.is === 'unknown' || !isNewest()) return { is: 'unknown' };
  onEnd?.(sent.is === 'made' ? sent.made : undefined);
  return sent;
}
