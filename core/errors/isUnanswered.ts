import { errorNames, QuorvelError } from './QuorvelError';
import { httpStatusOf } from './showErrorToast';

/**
 * Returns true if no response of the backend arrived, for example because the phone is offline or a Wi-Fi login page
 * answered instead.
 */
export const isUnanswered = (error: unknown): boolean =>
  error instanceof QuorvelError && error.name === errorNames.Catch && httpStatusOf(error) === undefined;
