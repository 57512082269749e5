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
  /** Milliseconds until the answer must have begun, where the backend may take longer than usual. */
  timeout?: number;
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
 * One request whose every status is an answer; what `data` holds is for the caller to check. Only the backend is
 * told who is signed in. An expired session rejects, as a request without an answer does.
 */
export async function apiFetchInstance(
  url: string,
  method: string,
  body?: unknown,
  { timeout, ...headerOptions }: FetchOptions = {},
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
  if (isSignedIn && answer.status === 401) throw expireSession(endPointOf(url, '/quorvel/bff/app/'), sentIn);
  return answer;
}
