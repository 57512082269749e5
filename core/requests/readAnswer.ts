/**
 * Reads the body of a response. An empty body becomes an empty object, and an error response may contain plain text.
 * Rejects if a successful response isn't JSON, because it could be a Wi-Fi login page.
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
