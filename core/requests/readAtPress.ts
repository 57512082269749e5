import { isSessionExpired } from '../errors/isSessionExpired';
import { pause } from './timing';

/** In milliseconds. */
const TIMEOUT_MS = 2000;

/**
 * What the backend says right before something is paid: it may have been paid elsewhere. Undefined where it says nothing
 * for as long as a customer would wait.
 */
export function readAtPress<Answer>(request: Promise<Answer>): Promise<Answer | undefined> {
  const answer = request.catch((error): undefined => {
    if (isSessionExpired(error)) throw error;
  });
  return Promise.race([answer, pause(TIMEOUT_MS).then(() => undefined)]);
}
