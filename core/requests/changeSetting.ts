import { isSessionExpired } from '../errors/isSessionExpired';
import { sendNewest } from './sendOnce';

/**
 * What became of a change: whether it is in force. Undefined where nobody knows yet, which the customer has read, and
 * where a newer press has taken its place.
 */
export interface SettingOutcome {
  isInForce?: boolean;
  /** Why the company has refused it. */
  error?: unknown;
  /** Says so to a customer who no longer looks at it. */
  refusal?: string;
}

interface Setting {
  /** What is set: of several presses the newest counts. */
  id: string;
  send: () => Promise<unknown>;
  /** Asks the company. */
  isInForce: () => Promise<boolean>;
  /** Writes what holds from now on. A late answer to an older press isn't written. */
  note?: () => void;
  /** Where it is known how things stand. */
  reading?: { markOld: () => void };
  /** What a customer reads who is elsewhere by then. */
  texts: { made: string; notMade: string };
}

/** Sets something, whatever is still on its way. */
export async function changeSetting({
  id,
  send,
  isInForce,
  note,
  reading,
  texts,
}: Setting): Promise<SettingOutcome> {
  const sent = await sendNewest({
    id,
    send: async () => {
      await send();
      return true;
    },
    find: async () => (await isInForce()) || undefined,
    onEnd: (made) => made && note?.(),
    texts,
  });
  if (sent.is === 'made') return { isInForce: true };
  if (sent.is === 'unknown') {
    reading?.markOld();
    return {};
  }
  const { error } = sent;
  return isSessionExpired(error) ? { error } : { isInForce: false, error, refusal: texts.notMade };
}
