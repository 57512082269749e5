import { errorNames, QuorvelError } from './QuorvelError';

/** The app's dialog already asks to sign in again: a caller who gets this failure shows nothing more. */
export const isSessionExpired = (error: unknown): boolean =>
  error instanceof QuorvelError && error.name === errorNames.SessionExpired;
