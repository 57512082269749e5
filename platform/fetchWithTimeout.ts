/**
 * `fetch` that gives up when no answer has begun after `timeout` milliseconds, and then rejects as it does
 * without a network.
 */
export async function fetchWithTimeout(
  url: string,
  init: Omit<RequestInit, 'signal'> = {},
  timeout = 30_000,
  onTimeout?: () => void,
): Promise<Response> {
  const abort = new AbortController();
  const timer = setTimeout(() => {
    onTimeout?.();
    abort.abort();
  }, timeout);
  try {
    return await fetch(url, { ...init, signal: abort.signal });
  } finally {
    clearTimeout(timer);
  }
}
