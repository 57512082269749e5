import { isSessionExpired } from '../errors/isSessionExpired';
import { throwIfRefused } from './isRefusal';
import { sendNewest } from './sendOnce';

/**
 * Result of changing a setting. `isInForce` is true if the change is active, and false if the backend has refused it.
 * `isInForce` is undefined if the customer has changed the setting again, or if the result is unknown. A toast has
 * already told the customer about an unknown result.
 */
export interface SettingOutcome {
  isInForce?: boolean;
  /** Error of the request if the backend refused the change. */
  error?: unknown;
  /** Text that tells the customer about the refusal if they have left the page. */
  refusal?: string;
}

interface Setting<Now> {
  /** Id of the setting. If the customer changes a setting several times, the last change counts. */
  id: string;
  /** Returns the backend's response, which may be a refusal in spite of status 200. */
  send: () => Promise<unknown>;
  /** Query that contains the setting. Pages that use this query also show changes that are confirmed late. */
  query: { refetch: () => Promise<Now>; invalidate: () => void };
  /** Returns true if the fetched data contains the change. Throws if the data doesn't contain the setting. */
  isInForce: (now: Now) => boolean;
  /**
   * Updates the app's data after a successful change. By default, invalidates `query`. Not called for the late result
   * of an older change.
   */
  note?: () => void;
  /** True if a request whose response got lost is sent again. */
  isRetried?: boolean;
  /** Toasts for customers who have left the page before the result is known. */
  texts: { made: string; notMade: string };
}

/** Changes a setting. Doesn't wait for earlier changes that are still pending. */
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
