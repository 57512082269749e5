/**
 * Makes `text` and `arrayBuffer` of a response reject if the request is aborted. On an iPhone, expo's `fetch` never
 * settles if the request is aborted or the connection is lost while the body is being read (see
 * `ExpoFetchModule.swift`).
 */
function rejectOnAbort(response: Response, signal: AbortSignal): Response {
  const aborted = new Promise<never>((_, reject) => {
    signal.addEventListener('abort', () => reject(new Error('The response was aborted')));
  });
  // Without this line, `aborted` would cause an unhandled rejection if the request is aborted before `text` or
  // `arrayBuffer` is called.
  aborted.catch(() => {});
  const [text, arrayBuffer] = [response.text.bind(response), response.arrayBuffer.bind(response)];
  response.text = () => Promise.race([text(), aborted]);
  response.arrayBuffer = () => Promise.race([arrayBuffer(), aborted]);
  return response;
}

/**
 * Like `fetch`, but also rejects if no response arrives within `timeout` milliseconds. The body may take another
 * `timeout` milliseconds.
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
    // Also limits the time until the whole body has arrived, because Android would wait forever otherwise. The timeout
    // has no effect after the body was read. `unref` lets Node exit before the timeout.
    setTimeout(() => abort.abort(), timeout).unref?.();
    return rejectOnAbort(response, abort.signal);
  } finally {
    clearTimeout(timer);
  }
}
