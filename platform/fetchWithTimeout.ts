/**
 * `fetch` that gives up when no answer has begun after `timeout` milliseconds, and then rejects as it does
 * without a network. The rest of the answer has the same time again.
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
    const response = await fetch(url, { ...init, signal: abort.signal });
    // Android would wait for ever for a body that stalls. Once it has been read this does nothing; only Node,
    // whose timers are objects, would stay awake for it.
    setTimeout(() => abort.abort(), timeout).unref?.();
    return response;
  } finally {
    clearTimeout(timer);
  }
}
