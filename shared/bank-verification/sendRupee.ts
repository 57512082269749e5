import { makeChange } from '../../core/requests/makeChange';

/**
 * Has the bank send a rupee to an account, to see whose it is. Where the answer is lost, an account that is listed now
 * was proved; of any other nothing is known, and the request's own error is thrown.
 */
export async function sendRupee<Proof>(
  send: () => Promise<Proof>,
  isListed: () => Promise<boolean>,
  proved: Proof,
): Promise<Proof> {
  const outcome = await makeChange(send, isListed);
  if (outcome.is === 'made') return outcome.answer;
  if (outcome.is === 'unknown' && outcome.holds) return proved;
  throw outcome.error;
}
