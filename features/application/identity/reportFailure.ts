/*
 * Logs a failure of the identity page under the name of its step, unless the session has expired.
 */
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { EventLogger } from '../../../core/logging/EventLogger';

export function reportFailure(funcName: string, error: unknown): void {
  if (isSessionExpired(error)) return;
  const errMsg = 'Something went wrong. Please try again later.';
  EventLogger.errorLog({ errMsg, error, funcName, fileName: 'VerifyBasicDetails' });
}
