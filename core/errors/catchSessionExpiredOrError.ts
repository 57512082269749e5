import { checkForKey } from '../helpers/lookups';
import { errorNames } from './QuorvelError';

interface Callbacks {
  sessionExpiredCallback?: () => void;
  errorCallback?: () => void;
}

/** What a screen does with a failed request: its session dialog, or its own error. */
export function catchSessionExpiredOrError(
  error: unknown,
  { sessionExpiredCallback, errorCallback }: Callbacks = {},
): void {
  const name = checkForKey('name', error, true);
  if (typeof name === 'string' && name.includes(errorNames.SessionExpired)) sessionExpiredCallback?.();
  else errorCallback?.();
}
