import { isSessionExpired } from '../errors/isSessionExpired';
import { throwIfRefused } from './isRefusal';
import { sendNewest } from './sendOnce';

/**
 * Result of changing a setting. `isInForce` is true if the change is active, and false if the backend has refused it.
 *
 * `isInForce` is undefined if the result isn't known yet, if the customer has changed the setting again meanwhile, or
 * if the session has expired. Don't show an error then.
 */
export interface SettingOutcome {
  isInForce?: boolean;
  /** Error of the request if the backend has refused the change. */
  error?: unknown;
  /** Toast text if the backend has refused the change. Show this toast if the customer has left the page. */
  refusal?: string;
}

interface Setting<Now> {
  /** Id of the setting. A new change with the same id replaces an earlier change. */
  id: string;
  /**
   * Sends the change and returns the backend's response. The backend can also refuse a change in a response with status
   * 200.
   */
  send: () => Promise<unknown>;
  /**
   * Query that contains the setting. The query is refetched if the response to `send` gets lost, to find out if the
   * change was made.
   */
  query: { refetch: () => Promise<Now>; invalidate: () => void };
  /** Returns true if the fetched data contains the change. Throws if the data doesn't contain the setting. */
  isInForce: (now: Now) => boolean;
  /**
   * Updates the app's data after a successful change. By default, invalidates `query`. Not called if the customer has
   * changed the setting again meanwhile.
   */
  note?: () => void;
  /** True if the request is sent again when its response got lost. */
  isRetried?: boolean;
  /** Toasts for customers who have left the page before the result is known. */
  texts: { made: string; notMade: string };
}

/** Changes a setting. If the customer changes the setting again before the result is known, the last change counts. */
export async function changeSetting<Now>({
  id,
  send,
  query,
  isInForce,
  note = query.invalidate,
  isRetried,
  texts,
}: Setting<Now>): Promise<SettingOutcome> {
  const sent = await sendNewest({
    id,
    send: async () => {
      throwIfRefused(await send());
      return true;
    },
    find: async () => isInForce(await query.refetch()) || undefined,
    onEnd: (made) => made && note(),
    isRetried,
    texts,
  });
  if (sent.is === 'made') return { isInForce: true };
  if (sent.is === 'unknown') {
    query.invalidate();
    return {};
  }
  const { error } = sent;
  return isSessionExpired(error) ? { error } : { isInForce: false, error, refusal: texts.notMade };
}
