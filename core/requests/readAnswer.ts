/**
 * What an answer holds; an empty one holds an empty record. An answer that tells of a success in something else than
 * JSON, a Wi-Fi's sign-in page for instance, is none: it fails like a lost one. A refusal may give its reason as a
 * plain text.
 */
export async function readAnswer(response: Response, isSuccess: boolean): Promise<unknown> {
  // A connection that breaks off in the middle rejects here: half an answer is none.
  const text = await response.text();
  if (text.trim() === '') return {};
  try {
    return JSON.parse(text);
  } catch {
    if (!isSuccess) return text;
    throw new Error('The answer is no JSON');
  }
}
