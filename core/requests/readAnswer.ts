/**
 * Reads the body of a response. An empty body becomes an empty object. A successful response that isn't JSON rejects,
 * because it could be a Wi-Fi login page. An error response may contain plain text.
 */
export async function readAnswer(response: Response, isSuccess: boolean): Promise<unknown> {
  // Rejects if the connection breaks before the body is complete.
  const text = await response.text();
  if (text.trim() === '') return {};
  try {
    return JSON.parse(text);
  } catch {
    if (!isSuccess) return text;
    throw new Error('The response is not JSON');
  }
}
