import { errorNames, QuorvelError } from './QuorvelError';
import { httpStatusOf } from './showErrorToast';

/** The backend has said nothing: the line broke, or a Wi-Fi's sign-in page came in the place of its answer. */
export const isUnanswered = (error: unknown): boolean =>
  error instanceof QuorvelError && error.name === errorNames.Catch && httpStatusOf(error) === undefined;
