/**
 * Makes a response reject when its request is aborted while the body is being read. On an iPhone, expo's fetch answers
 * neither an abort nor a connection that breaks off in the middle of the body (`ExpoFetchModule.swift`).
 */
function rejectOnAbort(response: Response, signal: AbortSignal): Response {
  const aborted = new Promise<never>((_, reject) => {
    signal.addEventListener('abort', () => reject(new Error('The response broke off')));
  });
  // Most responses have been read by then, and nobody waits for this promise.
  aborted.catch(() => {});
  const [text, arrayBuffer] = [response.text.bind(response), response.arrayBuffer.bind(response)];
  response.text = () => Promise.race([text(), aborted]);
  response.arrayBuffer = () => Promise.race([arrayBuffer(), aborted]);
  return response;
}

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
    return rejectOnAbort(response, abort.signal);
  } finally {
    clearTimeout(timer);
  }
}
