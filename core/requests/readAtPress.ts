import { isSessionExpired } from '../errors/isSessionExpired';
import { pause } from './timing';

/**
 * Waits at most two seconds for a status request, because the customer has just tapped Pay. Resolves with undefined if
 * the response takes longer or the request fails. Pass `timeoutMs` to wait longer.
 */
export function readAtPress<Answer>(request: Promise<Answer>, timeoutMs = 2000): Promise<Answer | undefined> {
  const answer = request.catch((error): undefined => {
    if (isSessionExpired(error)) throw error;
  });
  return Promise.race([answer, pause(timeoutMs).then(() => undefined)]);
}
