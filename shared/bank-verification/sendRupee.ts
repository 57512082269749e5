import { isUnanswered } from '../../core/errors/isUnanswered';
import { httpStatusOf } from '../../core/errors/showErrorToast';
import { EventLogger } from '../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import { isRefusal } from '../../core/requests/isRefusal';
import { sendOnce } from '../../core/requests/sendOnce';

/** Names a failed request: a text in a crash report, page and method in an analytics event if no response came. */
export type Operation = string | { pageName: string; methodName: string };

function report(operation: Operation, error: unknown): void {
  if (typeof operation === 'string') sendErrorToFirebase(`Error in ${operation} ${error}`);
  else if (isUnanswered(error)) EventLogger.errorEvent({ ...operation, error });
}

interface Rupee<Proof> {
  /** The account that gets it, and what for. */
  id: string;
  send: () => Promise<Proof>;
  operation: Operation;
  /** Looks for the account among the proved ones. Left out where the next page reads what holds. */
  find?: () => Promise<Proof | undefined>;
  /** What the account is called to a customer who was told that nobody knows yet. */
  name?: string;
}

/**
 * Has the bank send a rupee to an account, to see whose it is: one at a time, for the attempts are counted. Rejects where
 * the backend has refused it or the rupee didn't get there; undefined: nobody knows yet, and the customer was told.
 */
export async function sendRupee<Proof>({
  id,
  send,
  operation,
  find,
  name,
}: Rupee<Proof>): Promise<Proof | undefined> {
  async function attempt(): Promise<{ proof: Proof } | { failure: unknown }> {
    try {
      return { proof: await send() };
    } catch (failure) {
      if (!isRefusal(failure)) report(operation, failure);
      // With 500 the backend says that it didn't get there.
      if (httpStatusOf(failure) !== 500) throw failure;
      const proof = await find?.();
      return proof ? { proof } : { failure };
    }
  }
  const sent = await sendOnce({
    id: `rupee ${id}`,
    send: attempt,
    find: find && (() => find().then((proof) => proof && { proof })),
    texts: name ? { made: `${name} is verified`, notMade: `${name} could not be verified` } : undefined,
  });
  if (sent.is === 'unknown') return undefined;
  if (sent.is === 'refused') throw sent.error;
  if ('failure' in sent.made) throw sent.made.failure;
  return sent.made.proof;
}
