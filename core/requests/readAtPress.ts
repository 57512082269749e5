import { isSessionExpired } from '../errors/isSessionExpired';
import { pause } from './timing';

const TIMEOUT_MS = 2000;

/**
 * Waits at most two seconds for a status request, because the customer has just tapped Pay. Resolves with undefined if
 * the response takes longer or the request fails.
 */
export function readAtPress<Answer>(request: Promise<Answer>): Promise<Answer | undefined> {
  const answer = request.catch((error): undefined => {
    if (isSessionExpired(error)) throw error;
  });
  return Promise.race([answer, pause(TIMEOUT_MS).then(() => undefined)]);
}
