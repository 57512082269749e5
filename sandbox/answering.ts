import { sleep } from '../core/helpers/sleep';
import { reply } from './handlers';
import { type JournalEntry, logRequest, takePlannedAnswer } from './journal';

/** Response header that makes the server close the connection without a response. */
export const NO_ANSWER = 'x-no-answer';

const none = () => reply(204, undefined, { [NO_ANSWER]: '1' });

/**
 * Adds a request to the request log. Returns the response that a test has planned for this request, or the response of
 * `answer` if no response was planned.
 */
export async function answerRequest(
  request: Request,
  { key, path, body }: Pick<JournalEntry, 'key' | 'path' | 'body'>,
  answer: () => Promise<Response> | Response,
): Promise<Response> {
  logRequest({
    time: new Date().toISOString(),
    key,
    method: request.method,
    path,
    query: Object.fromEntries(new URL(request.url).searchParams),
    headers: Object.fromEntries(request.headers),
    body,
  });
  const planned = takePlannedAnswer(key);
  if (planned?.delayMs) await sleep(planned.delayMs);
  if (planned?.status === 0) return none();
  if (planned?.status) return reply(planned.status, planned.body, planned.headers);
  if (planned?.bookedAfterMs !== undefined) {
    setTimeout(answer, planned.bookedAfterMs);
    return none();
  }
  if (planned?.isRepeated) await answer();
  const given = await answer();
  return planned?.isLost ? none() : given;
}
