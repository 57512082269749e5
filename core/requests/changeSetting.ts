import { isSessionExpired } from '../errors/isSessionExpired';
import { throwIfRefused } from './isRefusal';
import { sendNewest } from './sendOnce';

/**
 * What became of a change: whether it is in force. Undefined where nobody knows yet, which the customer has read, and
 * where a newer press has taken its place.
 */
export interface SettingOutcome {
  isInForce?: boolean;
  /** Why the backend has refused it. */
  error?: unknown;
  /** Says so to a customer who no longer looks at it. */
  refusal?: string;
}

interface Setting<Now> {
  /** What is set: of several presses the newest counts. */
  id: string;
  /** Returns the backend's response, which may be a refusal in spite of status 200. */
  send: () => Promise<unknown>;
  /** What the backend says of it. A page that shows it follows a change that is confirmed late, too. */
  query: { refetch: () => Promise<Now>; invalidate: () => void };
  /** Whether that has been set by now. It throws where the answer doesn't tell. */
  isInForce: (now: Now) => boolean;
  /** Writes what holds from now on, where the app knows it. A late answer to an older press isn't written. */
  note?: () => void;
  /** True if a request whose response got lost is sent again. */
  isRetried?: boolean;
  /** What a customer reads who is elsewhere by then. */
  texts: { made: string; notMade: string };
}

/** Sets something, whatever is still on its way. */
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
