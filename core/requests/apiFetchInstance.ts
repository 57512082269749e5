import { catchAndThrow } from '../errors/catchAndThrow';
import { authSession } from '../session/authSession';
import { dropAfterSignOut } from '../session/dropAfterSignOut';
import { expireSession } from '../session/sessionExpiry';
import { endPointOf } from './endPointOf';
import { fetchWithClock } from './fetchWithClock';
import { getHeaders, type HeaderOptions, jsonHeaders } from './getHeaders';
import { isBackend } from './isBackend';
import { readAnswer } from './readAnswer';

export interface Answer {
  status: number;
  data: unknown;
}

interface FetchOptions extends HeaderOptions {
  /** Timeout until the response starts, in milliseconds, for requests that take longer than usual. */
  timeout?: number;
  /**
   * True for background requests, which must never show the dialog about an expired session. Their responses with
   * status 401 are returned like all others.
   */
  hasOwn401?: boolean;
}

async function send(url: string, init: Omit<RequestInit, 'signal'>, timeout?: number): Promise<Answer> {
  try {
    const response = await fetchWithClock(url, init, timeout);
    return { status: response.status, data: await readAnswer(response, response.ok) };
  } catch (error) {
    throw catchAndThrow(error, 'apiFetchInstance');
  }
}

/**
 * Sends a request and returns its status and data, even if the status is an error. The data isn't validated. Only
 * requests to the backend contain the session. Rejects if no response arrives, or if the session has expired and
 * `hasOwn401` isn't set.
 */
export async function apiFetchInstance(
  url: string,
  method: string,
  body?: unknown,
  { timeout, hasOwn401 = false, ...headerOptions }: FetchOptions = {},
): Promise<Answer> {
  const isSignedIn = isBackend(url);
  const sentIn = authSession.sessionId;
  const hasBody = method !== 'GET' && body !== undefined && body !== null;
  const answer = await dropAfterSignOut(
    send(
      url,
      {
        method,
        headers: isSignedIn ? getHeaders(headerOptions) : jsonHeaders,
        ...(hasBody && { body: JSON.stringify(body) }),
      },
      timeout,
    ),
  );
  if (isSignedIn && answer.status === 401 && !hasOwn401)
    throw expireSession(endPointOf(url, '/quorvel/bff/app/'), sentIn);
  return answer;
}
