import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';

/** Logs an error of a background request, because the customer doesn't see the error. */
export function reportSideLoad(operation: string, error: unknown): void {
  if (!isSessionExpired(error)) sendErrorToFirebase(`Error in ${operation} in StatusScreen ${error}`);
}
