import { fetchWithTimeout } from '../../platform/fetchWithTimeout';
import { duringSession } from '../session/duringSession';
import { jsonHeaders } from './getHeaders';

interface ClientRequest {
  url: string;
  method?: string;
  headers?: Record<string, string>;
  timeout?: number;
}

interface ClientAnswer {
  status: number;
  data: unknown;
}

/** A status that is no success. A request without an answer fails with another error, which has no response. */
export class HttpClientError extends Error {
  constructor(readonly response: ClientAnswer) {
    super(`Request failed with status ${response.status}`);
    this.name = 'HttpClientError';
  }
}

/** For lists that load page by page: resolves for a success only, and gives up sooner than other requests. */
export async function httpClient({ url, method = 'GET', headers, timeout = 8000 }: ClientRequest) {
  const init = { method, headers: { ...jsonHeaders, ...headers } };
  const response = await duringSession(fetchWithTimeout(url, init, timeout));
  const answer: ClientAnswer = { status: response.status, data: await response.json().catch(() => null) };
  if (!response.ok) throw new HttpClientError(answer);
  return answer;
}
