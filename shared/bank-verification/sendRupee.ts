import { isUnanswered } from '../../core/errors/isUnanswered';
import { httpStatusOf } from '../../core/errors/showErrorToast';
import { EventLogger } from '../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../core/logging/sendErrorToFirebase';
import { isRefusal } from '../../core/requests/isRefusal';
import { sendOnce } from '../../core/requests/sendOnce';

/**
 * Identifies the request in error reports. With a string, all errors except refusals are reported to Firebase. With an
 * object, only missing responses are logged, as an analytics event.
 */
export type Operation = string | { pageName: string; methodName: string };

function report(operation: Operation, error: unknown): void {
  if (typeof operation === 'string') sendErrorToFirebase(`Error in ${operation} ${error}`);
  else if (isUnanswered(error)) EventLogger.errorEvent({ ...operation, error });
}

interface Rupee<Proof> {
  /** Identifies the account and the purpose, so that the same payment isn't sent twice. */
  id: string;
  send: () => Promise<Proof>;
  operation: Operation;
  /**
   * Returns the result of the verification if the backend lists the account as verified. Called if the response is lost
   * or has status 500. Leave out `find` if the next page fetches the verification status itself.
   */
  find?: () => Promise<Proof | undefined>;
  /** Name of the account in the toast that shows a late result, for example "Bank account xxxx4444". */
  name?: string;
}

/**
 * Verifies an account by a payment of ₹1 (penny drop). Only one payment runs at a time, because the backend limits the
 * number of attempts. Rejects if the backend refuses or the payment fails. If the result is unknown, shows a message
 * and resolves with undefined.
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
      // Status 500 means that the payment of ₹1 failed. Checks the result nevertheless, because the backend may list
      // the account as verified.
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
