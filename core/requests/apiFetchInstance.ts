import { fetchWithTimeout } from '../../platform/fetchWithTimeout';
import { duringSession } from '../session/duringSession';
import { settings } from '../settings';
import { getHeaders, type HeaderOptions, jsonHeaders } from './getHeaders';

function isBackend(url: string): boolean {
  try {
    // The whole origin counts: "https://api.example.com.evil.com" begins like the backend's address.
    return new URL(url).origin === new URL(settings.baseUrl).origin;
  } catch {
    return false;
  }
}

/** One request for older screens, which read the answer themselves. Only the backend is told who is signed in. */
export function apiFetchInstance(
  url: string,
  method: string,
  body?: unknown,
  headerOptions?: HeaderOptions,
): Promise<Response> {
  const headers = isBackend(url) ? getHeaders(headerOptions) : jsonHeaders;
  const hasBody = method !== 'GET' && body !== undefined && body !== null;
  const init = { method, headers, ...(hasBody ? { body: JSON.stringify(body) } : {}) };
  return duringSession(fetchWithTimeout(url, init));
}
