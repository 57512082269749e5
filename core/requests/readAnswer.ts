import { createQuorvelError } from '../errors/errorFactory';
import { errorNames } from '../errors/QuorvelError';

/**
 * What an answer holds; an empty one holds an empty record. An answer that tells of a success in something else
 * than JSON, a proxy's page for instance, tells nothing: it fails. A refusal may give its reason as a plain text.
 */
export async function readAnswer(response: Response, isSuccess: boolean): Promise<unknown> {
  // A connection that breaks off in the middle rejects here: half an answer is none.
  const text = await response.text();
  if (text.trim() === '') return {};
  try {
    return JSON.parse(text);
  } catch {
    if (!isSuccess) return text;
    throw createQuorvelError('The answer is no JSON', undefined, errorNames.ValidatorFailed);
  }
}
