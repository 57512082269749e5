import { errorNames, QuorvelError } from './QuorvelError';
import { statusOf } from './tellFailure';

/** The company has said nothing: the line broke, or a Wi-Fi's sign-in page came in the place of its answer. */
export const isUnanswered = (error: unknown): boolean =>
  error instanceof QuorvelError && error.name === errorNames.Catch && statusOf(error) === undefined;
