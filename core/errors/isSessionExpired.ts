import { errorNames, QuorvelError } from './QuorvelError';

/**
 * Returns true if a request failed because the session has expired. Don't show an error then, because the app already
 * shows a dialog that asks the customer to log in again.
 */
export const isSessionExpired = (error: unknown): boolean =>
  error instanceof QuorvelError && error.name === errorNames.SessionExpired;
