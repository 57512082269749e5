import { createQuorvelError } from '../errors/errorFactory';
import { isSessionExpired } from '../errors/isSessionExpired';
import { errorNames } from '../errors/QuorvelError';
import { httpStatusOf } from '../errors/showErrorToast';
import { serverTime } from '../helpers/serverTime';
import { sendErrorToFirebase } from '../logging/sendErrorToFirebase';
import { showToast } from '../logging/showToast';
import { NavigationService } from '../navigation/NavigationService';
import { onSessionEnd } from '../session/endSession';
import { createStatusPoller } from './createStatusPoller';
import { isRefusal, wasNeverSent } from './isRefusal';
import type { Pending } from './pendingItems';
import { pause, timeSince } from './timing';

export const OUTCOME_UNKNOWN =
  'We’re still checking if your request was successful. Please wait before you try again.';
/**
 * Used by `sendNewest` instead of `OUTCOME_UNKNOWN`. Doesn't ask the customer to wait, because changing a setting again
 * does no harm. For example, a customer whose card was stolen can try to lock it again at once.
 */
export const SETTING_UNKNOWN = 'We don’t know yet if this was saved. We’re checking.';

/**
 * Change that the app sends to the backend, such as a refund request. `Made` is the type that `send` and `find` return.
 */
interface Change<Made> {
  /** Id of the change, such as "refund 4711". Calls with the same id count as the same change. */
  id: string;
  send: () => Promise<Made>;
  /**
   * Called if the response to `send` got lost. Looks for the change in the backend's data, for example for the new
   * refund in the list of refunds, and returns the change. Returns undefined if the data doesn't contain the change.
   * This function must not return an older refund (see `readBeforeSending`).
   *
   * Without `find`, the result of a change stays unknown if its response gets lost.
   */
  find?: () => Promise<Made | undefined>;
  /**
   * Called once when the result is known, even if the customer has left the page long ago. `made` is undefined if the
   * change wasn't made.
   */
  onEnd?: (made: Made | undefined) => void;
  /**
   * Toasts for a change whose response got lost. When the result is known, a toast appears if `sendOnce` has already
   * returned "unknown", or if the customer has left the page. Each text must name the change, such as "Your refund was
   * requested".
   */
  texts?: { made: string; notMade: string };
  /**
   * True if the customer may make this change several times, such as redeeming reward points. After the customer has
   * seen the result of the first request, the next call sends a new request instead of returning the first result.
   */
  isRepeatable?: boolean;
  /**
   * True to send the request again if its response got lost and the change isn't in the backend's data (`find` returns
   * undefined). Only `sendNewest` supports this. Only use it for changes that do no harm if they are made twice, such
   * as locking the card.
   */
  isRetried?: boolean;
}

/** Result of `sendOnce` and `sendNewest`. */
export type Sent<Made> =
  /** The change was made. `isEarlier` is true if an earlier tap has made the change, so no new request was sent. */
  | { is: 'made'; made: Made; isEarlier?: boolean }
  /** The change wasn't made. */
  | { is: 'refused'; error: unknown }
  /** It isn't known yet if the change was made. */
  | { is: 'unknown' };

/**
 * Time within which a change appears in the backend's data, in milliseconds. If `find` still returns undefined after
 * this time, the change wasn't made.
 */
const RECORDED_WITHIN_MS = 60_000;
/**
 * Time within which a change appears in the backend's data after a response with status 500, in milliseconds. This time
 * is shorter than `RECORDED_WITHIN_MS`, because the backend has already finished the request.
 */
const RECORDED_AFTER_FAILURE_MS = 10_000;
/**
 * Used instead of `RECORDED_WITHIN_MS` for changes with `isRetried`. The app has usually sent the request twice before
 * this time starts. Because this time is shorter, the customer still sees the result about a minute after the tap.
 */
const RECORDED_AFTER_RETRIES_MS = 45_000;

interface PendingChange extends Pending, Pick<Change<unknown>, 'onEnd' | 'texts'> {
  find: () => Promise<unknown>;
  recordedWithin: number;
  /** Returns true if the app has repeated the request and the backend has refused it. */
  isRefused?: () => boolean;
}

/**
 * Requests that change data, but whose response got lost. `find` is called repeatedly until it is known whether the
 * change was made.
 */
const pendingChanges = createStatusPoller<PendingChange, unknown>({
  fetchStatus: ({ find }) => find(),
  outcomeOf(made, { recordedWithin, isRefused }, age) {
    if (made !== undefined) return 'made';
    return isRefused?.() || age > recordedWithin ? 'not made' : undefined;
  },
  onSettled(made, { onEnd, texts }) {
    onEnd?.(made);
    return made === undefined ? texts?.notMade : texts?.made;
  },
});

/**
 * Returns true while the result of the change `id` is unknown, so that the page can hide its button. The page must also
 * show the result itself, because no toast appears while the page is visible.
 */
export function useIsPending(id: string): boolean {
  const isOwn = (item: PendingChange) => item.id === id;
  pendingChanges.useResult(isOwn, () => {});
  return pendingChanges.useData(isOwn).length > 0;
}

/** Calls of `sendOnce` that are still running, by id of the change. */
const running = new Map<string, Promise<Sent<unknown>>>();
/**
 * Latest call of `sendNewest` for each change id. The empty objects only identify the calls, so that a call notices
 * when a newer call has replaced it.
 */
const lastTaps = new Map<string, object>();
onSessionEnd(() => {
  running.clear();
  lastTaps.clear();
});

/**
 * Use this function in `send` to fetch data that is needed before the change is sent. For example, `send` fetches the
 * existing trips, so that `find` can recognise the new trip. If `read` fails, `sendOnce` returns "refused" instead of
 * "unknown", because the change wasn't sent.
 */
export async function readBeforeSending<Known>(read: () => Promise<Known>): Promise<Known> {
  try {
    return await read();
  } catch (error) {
    if (isSessionExpired(error)) throw error;
    throw createQuorvelError(`The request was not sent: ${error}`, undefined, errorNames.LogicFailed);
  }
}

/** Result of a single request. If the result is unknown, `error` is the error of the request. */
type Attempt<Made> = Exclude<Sent<Made>, { is: 'unknown' }> | { is: 'unknown'; error: unknown };

/**
 * Sends the request for a change. If the backend refuses the request, `find` checks whether the change was made anyway.
 * For example, the phone may have sent the request twice after a lost connection, and the backend refused only the
 * second request.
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
      if (isSessionExpired(failure)) return { is: 'refused', error: failure };
      // If the session has expired, requests with `hasOwn401` fail with status 401 instead of the error `SessionExpired`.
      const isExpired = httpStatusOf(error) === 401 && httpStatusOf(failure) === 401;
      return isExpired ? { is: 'refused', error } : { is: 'unknown', error };
    }
  }
}

/**
 * Delay before a toast says that the result of a change is unknown, in milliseconds. If the result is known earlier, no
 * toast is needed.
 */
const TOAST_DELAY_MS = 1000;

/** Shows `text` in a toast, unless `found` resolves with the change within a second. */
async function showUnknownResult(text: string, found: Promise<unknown>): Promise<void> {
  const isClear = found.then(
    (made) => made !== undefined,
    () => true, // The session has expired. The login dialog is already open, so no toast is needed.
  );
  if (!(await Promise.race([isClear, pause(TOAST_DELAY_MS).then(() => false)]))) showToast(text);
}

const reportUnknownResult = (error: unknown) => sendErrorToFirebase(`Unknown result: ${error}`);

/** Adds a change to `pendingChanges` after its response got lost. `error` is the error of the request. */
function addPending<Made>(
  { id, find, onEnd, texts, isRetried }: Change<Made>,
  error?: unknown,
  isRefused?: () => boolean,
): void {
  // This cast is safe, because `onEnd` receives the result of `find`, and both belong to the same change.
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
      recordedWithin,
      isRefused,
    });
}

/**
 * Checks whether an earlier change with the same `id` was made or is still pending. Returns undefined if the new change
 * can be sent.
 */
async function findEarlier<Made>({ id, isRepeatable }: Change<Made>): Promise<Sent<Made> | undefined> {
  let earlier: Sent<Made> | undefined;
  const isClear = await pendingChanges.mayPay(
    (item) => item.id === id,
    async ({ item, state, isMade, wasShown }) => {
      if (!isMade) {
        showToast(OUTCOME_UNKNOWN);
        return false;
      }
      // Checks with `find` whether the earlier change still exists, because the customer may have undone it since.
      const made = isRepeatable && wasShown ? undefined : await item.find().catch(() => state);
      // This cast is safe, because changes with equal ids have results of the same type.
      if (made !== undefined) earlier = { is: 'made', made: made as Made, isEarlier: true };
      return true;
    },
  );
  // The page now shows the result of the earlier change, so the next tap can send a new change.
  if (earlier) pendingChanges.drop(id);
  return earlier ?? (isClear ? undefined : { is: 'unknown' });
}

/**
 * Sends a change. If the response gets lost, finds out whether the backend has made the change. These are steps 2 to 5
 * in the comment on `sendOnce`.
 */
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
    reportUnknownResult(sent.error);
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
  showUnknownResult(OUTCOME_UNKNOWN, end);
  const made = await end;
  // This cast is safe, because the result comes from the `find` function of this change.
  if (made !== undefined) return { is: 'made', made: made as Made };
  // Returns "refused" only if the customer is still on the page, because the page then shows the error. If the customer
  // has left the page, a toast has already said that the change wasn't made.
  if (isClear && isInFront()) return { is: 'refused', error: sent.error };
  if (!isClear) reportUnknownResult(sent.error);
  return { is: 'unknown' };
}

/**
 * Sends a change that costs money or points, and makes sure that the change isn't made twice.
 *
 * Example: a customer requests a refund, and the phone loses its connection before the response arrives.
 *
 *     const sent = await sendOnce({ id: `refund ${transactionId}`, send, find, texts });
 *     if (sent.is === 'made') showRefund(sent.made);
 *     if (sent.is === 'refused') showErrorToast(sent.error, {}, 'Please try again');
 *
 * 1. If the customer taps the button twice, both calls return the result of one request.
 * 2. If an earlier refund request with this id is still unclear, no new request is sent. The result is "unknown", or
 *    "made" if the backend's data now contains the earlier refund.
 * 3. Otherwise, `send` sends the request. In most cases, the backend responds, and the result is "made" or "refused".
 * 4. In this example, no response arrives. `find` then searches the backend's data for the refund every two seconds. If
 *    the refund is found, the result is "made". After one second, a toast says that the result is still being checked.
 * 5. After about 15 seconds, `sendOnce` returns "unknown", and `find` is called in the background. If the refund is
 *    found, a toast shows `texts.made`. If the refund isn't found within a minute, a toast shows `texts.notMade`. In
 *    both cases, `onEnd` is called.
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

/**
 * Checks if the backend has made a requested change although its response got lost. If the backend hasn't made the
 * change and `isRetried` is set, sends the request again.
 */
async function check<Made>(change: Change<Made>, mayRetry: () => boolean): Promise<Attempt<Made>> {
  const made = await change.find?.();
  if (made !== undefined) return { is: 'made', made };
  return change.isRetried && mayRetry() ? attempt(change) : { is: 'unknown', error: undefined };
}

/** Checks repeatedly in the background whether a change was made. A toast then shows the result. */
function checkLater<Made>(change: Change<Made>, isNewest: () => boolean, error: unknown): void {
  const since = serverTime();
  // Sends the request again only during the first minute. If the phone suspends the app, this code can continue hours
  // later, when the customer no longer expects the change.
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
 * Sends a change that sets a value, such as a card limit. Unlike with `sendOnce`, the customer can change the value
 * again before the result is known, and the last value counts.
 *
 * Example: a customer locks their card and unlocks it a second later.
 *
 * 1. The first call sends "lock". The second call sends "unlock" without waiting for the first response.
 * 2. The first call returns "unknown", because its result doesn't matter any more. Only the second call returns a
 *    result and calls `onEnd`.
 * 3. If the response to "unlock" gets lost, `find` checks once if the card is unlocked. If `find` returns undefined,
 *    the call returns "unknown", and the app continues to check in the background.
 */
export async function sendNewest<Made>(change: Change<Made>): Promise<Sent<Made>> {
  const { id, onEnd } = change;
  const own = {};
  // Returns false if `sendNewest` was called again with this id, or if the session has ended.
  const isNewest = () => lastTaps.get(id) === own;
  lastTaps.set(id, own);
  pendingChanges.drop(id);
  let sent = await attempt(change);
  if (sent.is === 'unknown' && isNewest()) {
    const lost = sent;
    const checked = check(change, isNewest).catch(() => lost);
    const found = checked.then(({ is }) => (is === 'unknown' ? undefined : is));
    showUnknownResult(SETTING_UNKNOWN, found);
    sent = await checked;
    if (sent.is === 'unknown' && isNewest()) {
      reportUnknownResult(lost.error);
      checkLater(change, isNewest, lost.error);
    }
  }
  if (sent.is === 'unknown' || !isNewest()) return { is: 'unknown' };
  onEnd?.(sent.is === 'made' ? sent.made : undefined);
  return sent;
}
